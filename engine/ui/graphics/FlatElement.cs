using System.Numerics;

namespace Engine;

/// <summary>A graphic in the drawing order, with everything that it inherits from its parents.</summary>
readonly record struct FlatElement
{
    public required Graphic Graphic { get; init; }

    /// <summary>From its own units to window pixels.</summary>
    public Matrix4x4 Place { get; init; }

    public Box? Clip { get; init; }

    public float Alpha { get; init; }

    /// <summary>Window pixels for each of its units while nothing around it moves or grows.</summary>
    public float RestingPixelsPerUnit { get; init; }

    /// <summary>Its canvas takes touches and no group lets them through.</summary>
    public bool Touchable { get; init; }

    /// <summary>The upright box around a rectangle that may be turned.</summary>
    public static Box Bounds(Box area, in Matrix4x4 place)
    {
        var corner = Vector2.Transform(new(area.X, area.Y), place);
        var wide = Vector2.TransformNormal(new(area.Width, 0), place);
        var high = Vector2.TransformNormal(new(0, area.Height), place);
        var least = corner + Vector2.Min(wide, Vector2.Zero) + Vector2.Min(high, Vector2.Zero);
        var most = corner + Vector2.Max(wide, Vector2.Zero) + Vector2.Max(high, Vector2.Zero);
        return new(least.X, least.Y, most.X - least.X, most.Y - least.Y);
    }

    public bool Covers(Vector2 pixel)
    {
        if (Clip is { } clip && !clip.Holds(pixel)) return false;
        return Matrix4x4.Invert(Place, out var back) && Graphic.Object.Place().Rect.Holds(Vector2.Transform(pixel, back));
    }
}
