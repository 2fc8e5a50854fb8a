/*
 * Computes the angle afresh from the clock on each update, so rounding errors do not add up
 * between frames.
 */
using System.Numerics;

namespace Engine;

/// <summary>Turns its element round and round, clockwise.</summary>
public sealed class Turning : Component
{
    protected override void OnUpdate()
    {
        var turns = Game.Clock.SinceStart.TotalSeconds / Game.Style.WaitingTurn % 1;
        Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (float)(-turns * Math.Tau));
    }
}
