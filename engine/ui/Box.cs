using System.Numerics;

namespace Engine;

/// <summary>An upright rectangle, from its bottom left; y points up.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;

    public float Top => Y + Height;

    public Vector2 Middle => new(X + (Width / 2), Y + (Height / 2));

    public bool Holds(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;

    public Box Grown(float by) => new(X - by, Y - by, Width + (2 * by), Height + (2 * by));

    /// <summary>The overlap of the two; empty when there is none.</summary>
    public Box Shared(Box other)
    {
        var (left, bottom) = (Math.Max(X, other.X), Math.Max(Y, other.Y));
        return new(left, bottom, Math.Max(0, Math.Min(Right, other.Right) - left), Math.Max(0, Math.Min(Top, other.Top) - bottom));
    }
}
