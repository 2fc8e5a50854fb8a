/*
 * Builds the pencil's mesh, its painted texture and its shadow. Cone and Sides give the distance
 * from the axis to the sharpened tip and to the six flat sides. Body shapes the mesh with them and
 * ColourAt picks colours with them, so wood and paint meet exactly where the shape changes.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>A six-sided pencil, half blue and half red, sharpened at both ends. It lies along x, on its origin.</summary>
static class PencilModel
{
    const float Length = 0.172f;
    const float Radius = 0.004f;
    const float Tip = 0.0155f;
    const float Facet = MathF.Tau / 6;
    const float FacetFromAxis = Radius * 0.866f;

    public static IReadOnlyList<Piece> Pieces()
    {
        const int width = 1024, height = 192;
        // Across the picture runs the length, down it the angle, matching the texture coordinates
        // that Body gives its corners.
        var paint = new Texture("Pencil", width, height, static canvas =>
            Grain.Paint(canvas, width, height, static (x, y) => ColourAt(x * Length / width, y * MathF.Tau / height)), TextureUse.Surface);
        return
        [
            new(Body(), new(TableShaders.Plain, paint) { Roughness = 0.3f, Reflectance = 0.03f, Glow = 0.15f }),
            SharedArt.Current.Shadows.OfBox(Length * 1.1f, Radius * 3.2f, 0.7f, new(0.001f, 0.0001f, 0.0012f)),
        ];
    }

    static Mesh Body()
    {
        const int around = 36, alongTip = 12;
        // The cone cuts the flats at about 12.1 mm and their edges at 14 mm. The rings run on to
        // 17.8 mm to include that border, and one long band joins the two ends.
        var nearTip = Enumerable.Range(0, alongTip + 1).Select(static step => Tip * 1.15f * step / alongTip).ToArray();
        float[] rings = [.. nearTip, .. nearTip.Reverse().Select(static along => Length - along)];
        var builder = new MeshBuilder();
        foreach (var along in rings)
        {
            for (var step = 0; step <= around; step++)
            {
                var angle = step * MathF.Tau / around;
                var sharpened = Cone(along) < Sides(angle);
                var radius = MathF.Min(Cone(along), Sides(angle));
                // Corners on a side share the direction of its middle, so it looks flat: 30
                // degrees for 0 to 60. The 0.001 keeps rounding from putting a corner at 60
                // degrees on the side before.
                var facing = sharpened ? angle : (MathF.Floor((angle / Facet) + 0.001f) + 0.5f) * Facet;
                var corner = builder.Corner(
                    new(along - (Length / 2), FacetFromAxis + (radius * MathF.Sin(angle)), radius * MathF.Cos(angle)),
                    new(sharpened ? MathF.CopySign(0.26f, along - (Length / 2)) : 0, MathF.Sin(facing), MathF.Cos(facing)),
                    new(along / Length, step / (float)around));
                // A ring has 37 corners, as the seam is doubled for the texture, so the same step
                // on the previous ring is 37 back. The first ring and first step have nothing to
                // join to.
                if (along > 0 && step > 0) builder.Quad(corner - around - 2, corner - 1, corner, corner - around - 1);
            }
        }
        return builder.ToMesh();
    }

    static SKColor ColourAt(float along, float angle)
    {
        var red = along > Length / 2;
        // The lead must be tested before the wood, since it also lies inside the cone. It reaches
        // 5.2 mm from each end.
        if (Cone(along) < 0.00155f) return VectorArt.Hex(red ? 0xA81F24u : 0x214587u);
        if (Cone(along) < Sides(angle)) return VectorArt.Hex(0xD4A873);
        return MathF.Abs(along - (Length / 2)) switch
        {
            < 0.003f => VectorArt.Hex(0xDBAD57),
            < 0.0042f => VectorArt.Hex(0x1A1717),
            _ => VectorArt.Hex(red ? 0x991A21u : 0x1C3366u),
        };
    }

    // The surface is whichever of these two lies nearer to the axis.
    static float Sides(float angle) => FacetFromAxis / MathF.Cos((angle % Facet) - (Facet / 2));

    static float Cone(float along) => 0.0001f + (MathF.Min(along, Length - along) * Radius * 1.08f / Tip);
}
