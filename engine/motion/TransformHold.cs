using System.Numerics;

namespace Engine;

[Flags]
enum TransformParts
{
    None = 0,
    X = 1,
    Y = 2,
    Z = 4,
    Place = X | Y | Z,
    Turn = 8,
    Size = 16,
}

/// <summary>
/// Which parts of a transform a tween may still change. Each part belongs to the tween that claimed it last, so an older one that runs
/// longer cannot pull the object back.
/// </summary>
sealed class TransformHold(Transform transform, TransformParts parts)
{
    public Transform Transform { get; } = transform;

    public TransformParts Parts { get; private set; } = parts;

    public void Lose(TransformParts lost) => Parts &= ~lost;

    public void Move(Vector3 local)
    {
        var now = Transform.LocalPosition;
        Transform.LocalPosition = new(
            Parts.HasFlag(TransformParts.X) ? local.X : now.X,
            Parts.HasFlag(TransformParts.Y) ? local.Y : now.Y,
            Parts.HasFlag(TransformParts.Z) ? local.Z : now.Z);
    }

    public void MoveInWorld(Vector3 place) => Move(Transform.Parent?.ToLocal(place) ?? place);

    public void Turn(Quaternion local)
    {
        if (Parts.HasFlag(TransformParts.Turn)) Transform.LocalRotation = local;
    }

    public void TurnInWorld(Quaternion turn)
    {
        if (Parts.HasFlag(TransformParts.Turn)) Transform.Rotation = turn;
    }

    public void Scale(Vector3 local)
    {
        if (Parts.HasFlag(TransformParts.Size)) Transform.LocalScale = local;
    }
}
