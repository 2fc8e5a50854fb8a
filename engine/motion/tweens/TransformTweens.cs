/*
 * Starts tweens that write to a transform only through a TransformHold. Each hold names the parts
 * that its tween changes and is attached with Holding. Once a hold has lost a part, its writes
 * leave that part as it stands and go on with the others: after a later MoveLocalX, an older
 * MoveLocal still moves Y and Z.
 */
using System.Numerics;

namespace Engine;

/// <summary>
/// Moves, turns and resizes objects. Several can run on one object; of two that change the same thing the later one wins.
/// </summary>
public static class TransformTweens
{
    public static Tween<Vector3> MoveLocal(this IPlaced thing, Vector3 to, float seconds, Ease ease = default)
    {
        var hold = new TransformHold(thing.Transform, TransformParts.Place);
        return Tweens.Value(thing, () => hold.Transform.LocalPosition, to, seconds, ease, hold.Move).Holding(hold);
    }

    /// <summary>Moves to a place in the world.</summary>
    public static Tween<Vector3> MoveTo(this IPlaced thing, Vector3 to, float seconds, Ease ease = default)
    {
        var hold = new TransformHold(thing.Transform, TransformParts.Place);
        // Start and target are world positions, but each write is converted through the parent of
        // that moment, so the target stays put in the world when the parent moves.
        return Tweens.Value(thing, () => hold.Transform.Position, to, seconds, ease, hold.MoveInWorld).Holding(hold);
    }

    public static Tween<float> MoveLocalX(this IPlaced thing, float to, float seconds, Ease ease = default)
    {
        var hold = new TransformHold(thing.Transform, TransformParts.X);
        // The zeros never reach the transform, because the hold has only X and Move keeps the
        // present Y and Z.
        return Tweens.Value(thing, () => hold.Transform.LocalPosition.X, to, seconds, ease, x => hold.Move(new(x, 0, 0))).Holding(hold);
    }

    public static Tween<float> MoveLocalY(this IPlaced thing, float to, float seconds, Ease ease = default)
    {
        var hold = new TransformHold(thing.Transform, TransformParts.Y);
        return Tweens.Value(thing, () => hold.Transform.LocalPosition.Y, to, seconds, ease, y => hold.Move(new(0, y, 0))).Holding(hold);
    }

    public static Tween<Quaternion> TurnLocal(this IPlaced thing, Quaternion to, float seconds, Ease ease = default)
    {
        var hold = new TransformHold(thing.Transform, TransformParts.Turn);
        return Tweens.Value(thing, () => hold.Transform.LocalRotation, to, seconds, ease, hold.Turn).Holding(hold);
    }

    /// <summary>Turns to a rotation in the world.</summary>
    public static Tween<Quaternion> TurnTo(this IPlaced thing, Quaternion to, float seconds, Ease ease = default)
    {
        // Claims the same part as TurnLocal, so the two compete although one works in the world
        // and the other locally.
        var hold = new TransformHold(thing.Transform, TransformParts.Turn);
        return Tweens.Value(thing, () => hold.Transform.Rotation, to, seconds, ease, hold.TurnInWorld).Holding(hold);
    }

    public static Tween<Vector3> ScaleTo(this IPlaced thing, Vector3 to, float seconds, Ease ease = default)
    {
        var hold = new TransformHold(thing.Transform, TransformParts.Size);
        return Tweens.Value(thing, () => hold.Transform.LocalScale, to, seconds, ease, hold.Scale).Holding(hold);
    }

    /// <summary>
    /// Uses the number for all three axes, so 2 means (2, 2, 2).
    /// </summary>
    public static Tween<Vector3> ScaleTo(this IPlaced thing, float to, float seconds, Ease ease = default) =>
        thing.ScaleTo(new Vector3(to), seconds, ease);
}
