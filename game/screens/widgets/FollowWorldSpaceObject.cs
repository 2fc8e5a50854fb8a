/*
 * Finds its camera and its target once at the start, then pins the element's anchors on each
 * update to where the camera sees the target.
 */
using System.Numerics;
using Engine;

namespace KestRune.UI;

/// <summary>Stays over a thing in the room, wherever the camera goes.</summary>
public sealed class FollowWorldSpaceObject(string targetID) : Component
{
    readonly string targetID = targetID;
    Camera? camera;
    FollowWorldSpaceObjectTarget? target;

    protected override void OnStart()
    {
        camera = Game.Scenes.All<Camera>().Find(static camera => !camera.OnDemand);
        target = Game.Scenes.All<FollowWorldSpaceObjectTarget>().Find(target => target.ID == targetID);
        // The search is not repeated, so without a target there is nothing to update.
        if (target == null) Enabled = false;
    }

    protected override void OnUpdate()
    {
        if (!target.Exists() || !camera.Exists()) return;
        var seen = camera.ToWindow(target.Transform.Position, Game.Screen.Size.X / Game.Screen.Size.Y);
        // Equal anchors make a single point, in fractions of the window.
        Object.Place().AnchorMin = Object.Place().AnchorMax = new Vector2(seen.X, seen.Y);
    }
}
