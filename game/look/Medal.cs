/*
 * Paints a level medal from back to front: laurel, metal rim, green enamel, word and number. Look
 * makes one Medal, whose fonts and roles then serve every paint. Paint scales the canvas so that
 * the area's height is 24 units, and all parts are drawn in these units around the middle of the
 * shield. The order matters, since each part covers some of the one before.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>
/// The shield of the level bar grown to a medal, with a laurel around it. Text is the level, Detail the word above it; the shield
/// is as high as the area.
/// </summary>
sealed class Medal
{
    /// <summary>
    /// Symmetrical about x = 0, 9.6 to each side and from -11.5 to 12.2 in height. The rim's
    /// gradients, the laurel's curve and the gleam in Gleams are fitted to these numbers, so they
    /// have to change together.
    /// </summary>
    public const string Shield = "M0 -11.5 L9.6 -8.2 L9.6 1.2 C9.6 6.8 5.2 10.2 0 12.2 C-5.2 10.2 -9.6 6.8 -9.6 1.2 L-9.6 -8.2 Z";

    /// <summary>Half the height of the shield in the units of its outline.</summary>
    const float Half = 12;

    static readonly SKColor Shine = VectorArt.Hex(0xFFF3CF);
    static readonly SKColor Gold = VectorArt.Hex(0xDDB463);
    static readonly SKColor Bronze = VectorArt.Hex(0xB5842F);
    static readonly SKColor Shade = VectorArt.Hex(0x7A5620);

    readonly Lettering letters;
    readonly FontFace numbers;
    readonly TextRole caption;

    Medal(Style style)
    {
        letters = new(style);
        numbers = style.Fonts.Face("Montserrat_700Bold");
        // The 19 and the accent colour don't show, because Write gets its own size and colour.
        caption = new(new(style.Fonts.Face("Cinzel_700Bold")), 19, style.Accent);
    }

    public static ControlLook Look(Style style) => new(new Medal(style).Paint) { Reach = 100 };

    /// <summary>
    /// Only the shield keeps to the area; the laurel and the shadow go beyond it. At a height of
    /// 240 one unit is 10 wide.
    /// </summary>
    void Paint(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var (level, word) = (face.Text ?? "", face.Detail);
        canvas.At(area.MidX, area.MidY, () =>
        {
            canvas.Mirrored(() => Laurel(canvas));
            Rim(canvas);
            // The enamel is the same outline at 0.892, which leaves about one unit of rim at the
            // sides.
            canvas.At(0, 0, () => canvas.Inside(Shield, () => Enamel(canvas)), 0.892f);
            // Write lifts this role by 1, which is a whole unit here, a twenty-fourth of the
            // medal's height. The box allows for no more than that when moved.
            letters.Write(canvas, word?.ToUpperInvariant(), new(-7, -5.6f, 7, -3), caption, 2.2f, Palette.Ivory, TextAlign.Middle);
            Number(canvas, level);
        }, area.Height / 2 / Half);
    }

    /// <summary>Pairs of leaves along a stem that bends round the shield, the last one alone at its tip.</summary>
    static void Laurel(SKCanvas canvas)
    {
        const int pairs = 11;
        const float wide = 13.9f, high = 12.9f;
        using var builder = new SKPathBuilder();
        builder.MoveTo(At(0));
        // Short straight pieces stand in for the curve. Quarters are exact in a float, so the last
        // step lands precisely on the tip.
        for (var i = 0.25f; i <= pairs; i += 0.25f) builder.LineTo(At(i));
        using (var stem = builder.Detach())
        using (var shader = Surfaces.Down(-8, 13, Gold, Shade))
        using (var line = VectorArt.Lined(Gold, 0.26f))
        {
            line.Shader = shader;
            canvas.DrawPath(stem, line);
        }

        for (var i = 0; i < pairs; i++)
        {
            Leaf(i, side: -1);
            Leaf(i, side: 1);
        }

        // The tip gets side 0: no spread, a little shorter, and the darker colours.
        Leaf(pairs, side: 0);

        // Counted in pairs, whole or in part. As y points down, 85 degrees is just right of the
        // bottom; each pair climbs 10.6 degrees, so pair 11 ends at -31.6, at the upper right.
        static float AngleAt(float pair) => float.DegreesToRadians(85 - (pair * 10.6f));

        static SKPoint At(float pair) => new(wide * MathF.Cos(AngleAt(pair)), (high * MathF.Sin(AngleAt(pair))) + 0.9f);

        void Leaf(int pair, int side)
        {
            var angle = AngleAt(pair);
            // The direction in which the stem grows, as a turn away from straight up, because
            // leaves are drawn pointing up. At the bottom it is about 85 degrees, nearly level;
            // where the angle is 0 the leaf points straight up.
            var along = float.RadiansToDegrees(MathF.Atan2(wide * MathF.Sin(angle), high * MathF.Cos(angle)));
            // Leaves shrink along the stem, from 3.5 at the foot to about 2.4 at the tip.
            var length = (3.5f - (pair * 0.085f)) * (side == 0 ? 0.92f : 1);
            // One side sits 0.3 of a step farther on, so the leaves of a pair don't start at the
            // same point.
            var place = At(pair + (side > 0 ? 0.3f : 0));
            canvas.At(place.X, place.Y, () => PaintLeaf(canvas, lit: side < 0), length, along + (side * 31));
        }
    }

    /// <summary>One unit long, pointing up, with a fold along its middle.</summary>
    static void PaintLeaf(SKCanvas canvas, bool lit)
    {
        using var leaf = VectorArt.Path("M0 0 C.24 -.3 .25 -.7 0 -1 C-.25 -.7 -.24 -.3 0 0 Z");
        SKColor[] halves = lit ? [Palette.LightGold, Gold, Bronze, Shade] : [Gold, Bronze, Bronze, Shade];
        // The stops at 0.49 and 0.51 almost touch, which turns the gradient into a sharp fold. It
        // lies in the leaf's own units and so turns with it.
        using var shader = Surfaces.Across(-0.2f, 0.2f, halves, [0, 0.49f, 0.51f, 1]);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(leaf, paint);
    }

    static void Rim(SKCanvas canvas)
    {
        using var shield = VectorArt.Path(Shield);
        using (var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.1f))
        using (var shadow = new SKPaint { IsAntialias = true, Color = Palette.Dark(0.67f), MaskFilter = soft })
        {
            canvas.At(0, 0.9f, () => canvas.DrawPath(shield, shadow));
        }

        // Each smaller shield covers the middle of the one before, so the largest must come first.
        // What stays visible are bands about 0.62, 0.16 and 0.25 wide at the sides, the last one
        // bounded by the enamel.
        Fill(1, Shine, Gold, Bronze, Palette.LightGold, Gold, Shade, Bronze);
        Fill(0.935f, VectorArt.Hex(0x4A3312), Shade, Palette.LightGold);
        Fill(0.918f, Bronze, Palette.LightGold, Shade);

        void Fill(float size, params SKColor[] colors)
        {
            using var shader = Surfaces.Down(-11.5f, 12.2f, colors);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            canvas.At(0, 0, () => canvas.DrawPath(shield, paint), size);
        }
    }

    /// <summary>
    /// Fills more than the shield and relies on the caller's clip to cut it to shape.
    /// </summary>
    static void Enamel(SKCanvas canvas)
    {
        SKColor[] greens = [VectorArt.Hex(0x2F8F63), VectorArt.Hex(0x17624A), VectorArt.Hex(0x0A3426), VectorArt.Hex(0x051C14)];
        using (var shader = SKShader.CreateRadialGradient(new(0, -1), 14, greens, [0, 0.4f, 0.78f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = shader })
        {
            canvas.DrawRect(-12, -13, 24, 27, paint);
        }

        for (var i = 0; i < 48; i++)
        {
            // 48 rays, 7.5 degrees apart and alternately stronger and weaker. They start 5.4 from
            // the middle, to leave it calm behind the number, and run on into the clip.
            using var ray = VectorArt.Lined(VectorArt.Hex(0xDFF5E4, i % 2 == 0 ? (byte)30 : (byte)15), 0.1f);
            canvas.At(0, 0.2f, () => canvas.DrawLine(5.4f, 0, 18, 0, ray), degrees: i * 7.5f);
        }

        using (var shield = VectorArt.Path(Shield))
        using (var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 0.7f))
        using (var edge = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 1.3f, Color = Palette.Dark(0.59f), MaskFilter = soft })
        {
            // The clip removes the outer part of this blurred line, so only a shadow on the inside
            // remains. Moved down by 0.4, it is deeper along the top.
            canvas.At(0, 0.4f, () => canvas.DrawPath(shield, edge));
        }

        using var gloss = VectorArt.Path("M-12 -13 L12 -13 L12 -5 C4 -1.4 -5 -1.2 -12 -4 Z");
        using var fading = Surfaces.Down(-12, -1, Palette.Light(0.23f), Palette.Light(0.04f));
        using var light = new SKPaint { IsAntialias = true, Shader = fading };
        canvas.DrawPath(gloss, light);
    }

    void Number(SKCanvas canvas, string level)
    {
        // Without a level the medal stays blank; there would be no outline to measure.
        if (level == "") return;
        // Three characters need the smaller size: "99" gets 8.8, "100" gets 6.
        var size = level.Length > 2 ? 6 : 8.8f;
        using var outline = numbers.Shape(level, size, size * -0.02f).Outline();
        var bounds = outline.TightBounds;
        // Centres the ink itself at 0.9 below the middle, not the line box: if the digits reach
        // from -6.4 to 0, they move down by 4.1.
        canvas.At(-bounds.MidX, 0.9f - bounds.MidY, () =>
        {
            using var dark = VectorArt.Lined(VectorArt.Hex(0x04140E, 190), 0.3f);
            // The dark line goes under the fill and slightly lower, so it shows most at the lower
            // edges.
            canvas.At(0, 0.14f, () => canvas.DrawPath(outline, dark));
            // Spans exactly the height of the ink, so that both sizes show the full range of
            // colours.
            using var shader = Surfaces.Down(bounds.Top, bounds.Bottom, VectorArt.Hex(0xFFFBEE), VectorArt.Hex(0xFBE9BF), VectorArt.Hex(0xE6C07A));
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            canvas.DrawPath(outline, paint);
        });
    }
}
