/*
 * Builds a bar from two flat ends and a strip of three quads for each edge of the section, added
 * after the corners that the builder already holds. The section's direction is settled first,
 * because the narrowed outline of the ends and the normals of the sides are both derived from it.
 */
using System.Numerics;

namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>
    /// A convex cross-section (z, y) drawn out along x, its edges rounded off at both ends. The grain of the texture runs along
    /// z and is repeated every <paramref name="metresPerTile"/>.
    /// </summary>
    public MeshBuilder Bar(Vector2[] section, float left, float right, float rounding, float metresPerTile = 0.3f)
    {
        var count = section.Length;
        // Twice the signed area: positive when the points run counter-clockwise with z to the
        // right and y up, as Outward needs.
        var turns = Enumerable.Range(0, count).Sum(i => Cross(section[i], section[(i + 1) % count]));
        if (turns < 0) section = [.. section.Reverse()];
        var narrowed = Enumerable.Range(0, count).Select(Narrowed).ToArray();

        End(right, 1);
        End(left, -1);
        for (var i = 0; i < count; i++) Side(i, (i + 1) % count);
        return this;

        void End(float x, int side)
        {
            var first = positions.Count;
            foreach (var point in narrowed) Add(point, x, new(side, 0, 0));
            for (var i = first + 1; i < positions.Count - 1; i++)
            {
                // Counter-clockwise in (z, y) faces -x, so the right end swaps two corners to face
                // +x.
                if (side > 0) Triangle(first, i + 1, i);
                else Triangle(first, i, i + 1);
            }
        }

        void Side(int from, int to)
        {
            var outward = Outward(from);
            var normal = new Vector3(0, outward.Y, outward.X);
            var first = positions.Count;
            Row(right, narrowed, 0.7f);
            Row(right - rounding, section, 0);
            Row(left + rounding, section, 0);
            Row(left, narrowed, -0.7f);
            for (var a = first; a < first + 6; a += 2) Quad(a, a + 1, a + 3, a + 2);

            void Row(float x, Vector2[] points, float lean)
            {
                Add(points[from], x, normal + new Vector3(lean, 0, 0));
                Add(points[to], x, normal + new Vector3(lean, 0, 0));
            }
        }

        void Add(Vector2 point, float x, Vector3 normal) =>
            Corner(new(x, point.Y, point.X), normal, new Vector2(point.X, point.Y + x) / metresPerTile);

        Vector2 Outward(int i)
        {
            var way = Vector2.Normalize(section[(i + 1) % count] - section[i]);
            return new(way.Y, -way.X);
        }

        Vector2 Narrowed(int i)
        {
            var before = Outward((i + count - 1) % count);
            var between = Vector2.Normalize(before + Outward(i));
            // Dividing by the cosine moves both edges in by the whole rounding: at a square
            // corner, 0.01 / 0.707 = 0.014 along the diagonal, which is 0.01 along each axis. The
            // 0.3 limits the shift at sharp corners to about 3.3 times the rounding.
            return section[i] - (between * rounding / MathF.Max(0.3f, Vector2.Dot(between, before)));
        }
    }

    static float Cross(Vector2 a, Vector2 b) => (a.X * b.Y) - (a.Y * b.X);
}
