/*
 * Turns the element's position into fractions of the window and has the layout camera project them
 * back into the room.
 */
using Engine;

namespace KestRune.UI;

/// <summary>Keeps a thing in the room below an element of the display.</summary>
public sealed class FollowUIObject(Transform uiObject, Camera layoutCamera) : Component
{
    readonly Transform uiObject = uiObject;
    readonly Camera layoutCamera = layoutCamera;

    protected override void OnUpdate()
    {
        if (!uiObject.Object.Exists() || !layoutCamera.Exists()) return;
        var window = Game.Screen.Size;
        var place = uiObject.Position;
        // The camera's height is added to the depth: height 10 and element Z 0 give 10.
        Transform.Position = layoutCamera.FromWindow(
            new(place.X / window.X, place.Y / window.Y, place.Z + layoutCamera.Transform.Position.Y), window.X / window.Y);
    }
}
