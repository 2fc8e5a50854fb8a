using System.Numerics;

namespace Engine;

public sealed partial class MeshBuilder
{
    /// <summary>
    /// Gives a corner's place on the texture from its position, and from how far along the outline and across the profile it is (0 to
    /// 1).
    /// </summary>
    public delegate Vector2 Mapping(Vector3 position, float along, float across);

    /// <summary>
    /// Leads a profile around an outline. Profile points are (outwards, up), in the order in which they are seen from
    /// above; a point given twice makes a sharp edge.
    /// </summary>
    public MeshBuilder Sweep(OutlinePoint[] outline, Vector2[] profile, Mapping mapping)
    {
        var along = Lengths([.. outline.Select(point => point.Position), outline[0].Position]);
        var across = Lengths(profile);
        for (var k = 0; k < profile.Length - 1; k++)
        {
            if (profile[k] == profile[k + 1]) continue;
            var first = positions.Count;
            for (var i = 0; i <= outline.Length; i++)
            {
                var point = outline[i % outline.Length];
                Add(point, k, ProfileNormal(profile, k, k - 1), along[i]);
                Add(point, k + 1, ProfileNormal(profile, k, k + 1), along[i]);
            }

            for (var a = first; a < positions.Count - 2; a += 2) Quad(a, a + 2, a + 3, a + 1);
        }

        return this;

        void Add(OutlinePoint point, int k, Vector2 normal, float part)
        {
            var flat = point.Position + (point.Outward * profile[k].X);
            var position = new Vector3(flat.X, profile[k].Y, flat.Y);
            var outward = point.Outward * normal.X;
            Corner(position, new(outward.X, normal.Y, outward.Y), mapping(position, part, across[k]));
        }
    }

    /// <summary>Turns a profile of (radius, height) around the y axis, from the middle of the top outwards and down.</summary>
    public MeshBuilder Lathe(Vector2[] profile, int steps, Mapping mapping) => Sweep(Axis(steps), profile, mapping);

    /// <summary>
    /// The normal of one piece of the profile where it meets its neighbour. It is smoothed unless the point there is given twice.
    /// </summary>
    static Vector2 ProfileNormal(Vector2[] profile, int piece, int neighbour)
    {
        var normal = Across(piece);
        var soft = neighbour >= 0 && neighbour < profile.Length - 1 && profile[neighbour] != profile[neighbour + 1];
        return soft ? Vector2.Normalize(normal + Across(neighbour)) : normal;

        Vector2 Across(int k)
        {
            var way = Vector2.Normalize(profile[k + 1] - profile[k]);
            return new(-way.Y, way.X);
        }
    }

    /// <summary>How far each point is along the line, from 0 to 1; evenly spread where the line has no length.</summary>
    static float[] Lengths(Vector2[] line)
    {
        var reached = new float[line.Length];
        for (var i = 1; i < line.Length; i++) reached[i] = reached[i - 1] + Vector2.Distance(line[i - 1], line[i]);
        var whole = reached[^1];
        for (var i = 1; i < line.Length; i++) reached[i] = whole > 0 ? reached[i] / whole : i / (line.Length - 1f);
        return reached;
    }
}
