using System.Numerics;

namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>
    /// A flat thing with a rounded upper edge. The texture covers its top; the edge takes one colour, from
    /// <paramref name="edge"/> on the texture, since stretched pixels would show as stripes there.
    /// </summary>
    /// <param name="bow">Tilts the top's normals, so that it is lit as if its middle line stood this much higher than its sides.</param>
    /// <param name="closed">Whether there is an underside.</param>
    public MeshBuilder Slab(
        OutlinePoint[] outline, float bottom, float top, float rounding, Vector2 edge = default, float bow = 0, bool closed = true)
    {
        var least = outline.Select(point => point.Position).Aggregate(Vector2.Min);
        var size = outline.Select(point => point.Position).Aggregate(Vector2.Max) - least;

        Cap(up: true);
        if (closed) Cap(up: false);
        var (bend, shoulder) = (rounding * 0.29f, top - rounding);
        Sweep(outline, [new(-rounding, top), new(-bend, top - bend), new(0, shoulder), new(0, shoulder), new(0, bottom)], (_, _, _) => edge);
        return this;

        void Cap(bool up)
        {
            var first = positions.Count;
            foreach (var point in outline)
            {
                var place = up ? point.Position - (point.Outward * rounding) : point.Position;
                var part = (place - least) / size;
                var lean = bow * 8 * (part.X - 0.5f) / size.X;
                Corner(new(place.X, up ? top : bottom, place.Y), up ? new(lean, 1, 0) : -Vector3.UnitY, part);
            }

            for (var i = first + 1; i < positions.Count - 1; i++)
            {
                if (up) Triangle(first, i + 1, i);
                else Triangle(first, i, i + 1);
            }
        }
    }
}
