/*
 * Builds the still parts of the notebook as meshes with small painted textures, in metres from the
 * middle of the spine, with y up and z towards the lower edge of the pages. Pieces gathers the
 * cover, a pile on each side, the ribbon and a shadow. The piles follow Leaf.Curve at rest and so
 * fit the pages above them. The cover's size and the ribbon's path are plain numbers, which have
 * to be adjusted by hand when the leaf changes.
 */
using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>The open notebook without its two top pages: wine leather, two piles of leaves and a ribbon.</summary>
static class NotebookModel
{
    /// <summary>
    /// Two pages of 170 mm side by side leave 6 mm of cover at each end. Rim is 9 mm, so the strip
    /// runs on 3 mm below the pages and its inner edge is covered.
    /// </summary>
    const float Width = 0.352f;
    const float Height = 0.242f;

    /// <summary>No more of the cover than this shows around the pages.</summary>
    const float Rim = 0.009f;

    static readonly MeshBuilder.OutlinePoint[] Outline = MeshBuilder.RoundedRectangle(Width, Height, 0.0095f, steps: 8);

    public static IReadOnlyList<Piece> Pieces()
    {
        var shadows = SharedArt.Current.Shadows;
        var edges = new Material(TableShaders.Plain, LeafEdges()) { Roughness = 0.8f, Glow = 0.34f, Reflectance = 0.01f };
        return
        [
            new(Cover(), new(TableShaders.Plain, Leather()) { Roughness = 0.46f, Reflectance = 0.035f, Glow = 0.1f, Scenery = true }),
            new(Pile(side: -1), edges),
            new(Pile(side: 1), edges),
            new(Ribbon(), new(TableShaders.Plain, Silk()) { Roughness = 0.42f, Reflectance = 0.03f, Glow = 0.15f }),
            shadows.OfBox(Width * 1.42f, Height * 1.47f, 0.95f, new(0.002f, 0, 0.004f)),
        ];
    }

    static Mesh Cover()
    {
        const float tilesAround = 48;
        // From the inner edge outwards: flat at the cover's height, rounded over the last 1.1 mm,
        // then down to 0.4 mm above the cloth.
        Vector2[] profile = [new(-Rim, Leaf.Cover), new(-0.0011f, Leaf.Cover), new(-0.0003f, 0.0031f), new(0, 0.0023f), new(0, 0.0004f)];
        return new MeshBuilder().Sweep(Outline, profile, (_, along, across) => new(along * tilesAround, 0.02f + (across * 0.96f))).ToMesh();
    }

    /// <summary>A strip across the rim: small cells with creases between them, and two gold lines pressed in.</summary>
    static Texture Leather()
    {
        const int width = 256, height = 128;
        return new("Leather", width, height, canvas => Grain.Paint(canvas, width, height, (x, y) =>
        {
            // Creases lie where the noise is near 0.5; there the leather darkens to 0.66, and it
            // brightens to 1.08 where the noise is 0.22 or more away.
            var crease = MathF.Abs(Grain.Noise(x / 8f, y / 8f, width / 8, height / 8, 5) - 0.5f);
            var grain = 0.66f + (0.42f * Grain.Step(0, 0.22f, crease));
            var gold = MathF.Max(Line(y, 68, 1.7f), Line(y, 81, 3.4f));
            var pressed = 1 - (0.45f * MathF.Max(Line(y, 68, 4.2f), Line(y, 81, 6)));
            var colour = Vector3.Lerp(new Vector3(0.53f, 0.13f, 0.19f) * grain * pressed, new Vector3(0.88f, 0.72f, 0.40f), gold);
            return Grain.Colour(colour.X, colour.Y, colour.Z);
        }), TextureUse.Tile);

        // Full up to half - 1 from the middle and gone from half + 1 on: a half of 3.4 is solid to
        // 2.4 and ends at 4.4.
        static float Line(int y, float middle, float half) => 1 - Grain.Step(half - 1, half + 1, MathF.Abs(y - middle));
    }

    /// <summary>The cut edges below a top page, a little wider at the bottom.</summary>
    static Mesh Pile(int side)
    {
        var curve = Leaf.Curve(side > 0 ? 0 : 1);
        var lower = curve.Select((point, i) => new Vector3(point.X, point.Y, Leaf.HalfHeightAt(Leaf.Cuts[i]))).ToArray();
        // Runs from the spine along the lower edge and back along the upper one; the step between
        // the two halves is the straight outer edge.
        Vector3[] edge = [.. lower, .. lower.Reverse().Select(static point => point with { Z = -point.Z })];
        var builder = new MeshBuilder();
        for (var i = 0; i < edge.Length; i++)
        {
            var way = edge[Math.Min(i + 1, edge.Length - 1)] - edge[Math.Max(i - 1, 0)];
            // The left pile mirrors the right one, so side turns this direction outwards, and the
            // quads below take their corners the other way round.
            var outward = Vector3.Normalize(new(-way.Z, 0, way.X)) * side;
            var normal = outward + (Vector3.UnitY * 0.35f);
            // The foot spreads by 16 percent of the height, about 1.5 mm at the right pile's outer
            // edge. It ends 0.2 mm inside the cover, so no gap shows.
            var foot = edge[i] + (outward * 0.16f * (edge[i].Y - Leaf.Cover));
            var top = builder.Corner(edge[i], normal, new(0.5f, 0));
            var bottom = builder.Corner(foot with { Y = Leaf.Cover - 0.0002f }, normal, new(0.5f, 1));
            if (i == 0) continue;
            if (side > 0) builder.Quad(top - 2, bottom - 2, bottom, top);
            else builder.Quad(top - 2, top, bottom, bottom - 2);
        }
        return builder.ToMesh();
    }

    static Texture LeafEdges() => new("LeafEdges", 4, 128, static canvas => Grain.Paint(canvas, 4, 128, static (_, y) =>
    {
        // The noise changes only from row to row, so the stripes run along the pile like the edges
        // of leaves.
        var light = 0.62f + (0.38f * Grain.Noise(0, y * 0.3f, 1, 64, 3));
        return Grain.Colour(light * 1.03f, light * 0.94f, light * 0.76f);
    }), TextureUse.Surface);

    /// <summary>Out between the leaves, over the cover's edge and down on the cloth, where it ends in a swallowtail.</summary>
    static Mesh Ribbon()
    {
        const int steps = 28;
        const float half = 0.0032f;
        var builder = new MeshBuilder();
        for (var i = 0; i <= steps; i++)
        {
            var part = i / (float)steps;
            // This works at both ends too, because Lerp carries z on below 0 and above 1, so the
            // difference is not zero.
            var way = Vector3.Normalize(At(part + 0.01f) - At(part - 0.01f));
            var across = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way));
            var normal = Vector3.Cross(way, across);
            // Over the last fifth the middle corner is drawn back, by 3.2 mm at the end, which
            // makes the swallowtail.
            var notch = way * half * Grain.Step(0.8f, 1, part);
            var left = builder.Corner(At(part) - (across * half), normal, new(0, part));
            builder.Corner(At(part) - notch, normal, new(0.5f, part));
            builder.Corner(At(part) + (across * half), normal, new(1, part));
            if (i == 0) continue;
            // Each row adds three corners, so left - 3 to left - 1 belong to the row before.
            builder.Quad(left - 3, left, left + 1, left - 2);
            builder.Quad(left - 2, left + 1, left + 2, left - 1);
        }
        return builder.ToMesh();

        // Starts 3 mm inside the page's lower edge and sinks from 10.2 to 1 mm. Above the cover's
        // edge, at z 0.121, it is still about 5.6 mm high and clears the cover's 3.4.
        static Vector3 At(float part) => new(
            0.030f + (0.0124f * Grain.Step(0.05f, 0.95f, part)),
            0.0102f - (0.0092f * Grain.Step(0.03f, 0.34f, part)),
            float.Lerp(0.112f, 0.161f, part));
    }

    static Texture Silk() => new("Silk", 64, 4, static canvas => Grain.Paint(canvas, 64, 4, static (x, _) =>
    {
        // Only x counts, so the ribs run lengthwise, with five darker columns along either side.
        var light = 0.92f + (0.1f * MathF.Sin(x * 0.9f)) - (x is < 5 or > 58 ? 0.16f : 0);
        return Grain.Colour(0.17f * light, 0.5f * light, 0.36f * light);
    }), TextureUse.Surface);
}
