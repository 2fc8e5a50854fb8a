using System.Numerics;

namespace Engine;

/// <summary>Which way a layout is measured: all widths are settled before the first height.</summary>
enum Axis
{
    X,
    Y,
}

static class AxisParts
{
    public static float Along(this Vector2 vector, Axis axis) => axis == Axis.X ? vector.X : vector.Y;

    public static Vector2 With(this Vector2 vector, Axis axis, float value) =>
        axis == Axis.X ? vector with { X = value } : vector with { Y = value };
}
