using System.Numerics;

namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>A point on the edge of a shape seen from above (x, z), and the outward direction there.</summary>
    public readonly record struct OutlinePoint(Vector2 Position, Vector2 Outward);

    public static OutlinePoint[] RoundedRectangle(float width, float depth, float radius, int steps, Vector2 middle = default)
    {
        var points = new List<OutlinePoint>();
        var reach = new Vector2((width / 2) - radius, (depth / 2) - radius);
        Vector2[] corners = [new(1, 1), new(-1, 1), new(-1, -1), new(1, -1)];
        for (var corner = 0; corner < corners.Length; corner++)
        {
            for (var step = 0; step <= steps; step++)
            {
                var outward = Direction((corner + (step / (float)steps)) / 4);
                points.Add(new(middle + (corners[corner] * reach) + (outward * radius), outward));
            }
        }

        return [.. points];
    }

    /// <summary>A circle of radius 0. Sweeping a profile around it gives a shape as if turned on a lathe.</summary>
    static OutlinePoint[] Axis(int steps) =>
        [.. Enumerable.Range(0, steps).Select(step => new OutlinePoint(Vector2.Zero, Direction(step / (float)steps)))];

    static Vector2 Direction(float turn)
    {
        var (sine, cosine) = MathF.SinCos(turn * MathF.Tau);
        return new(cosine, sine);
    }
}
