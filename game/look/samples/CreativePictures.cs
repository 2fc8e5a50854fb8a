/*
 * Makes three pictures of 400 by 300 for sample creatives. All builds two chip piles and gives
 * each texture a callback that paints it; the third callback is PaintPig. The pig is made of SVG
 * outlines through two local helpers, Fill for shaded areas and Line for rounded strokes, and
 * later shapes cover earlier ones, so the order of calls is the order of depth.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The pictures of the sample creatives: two heaps of the table's chips, and a china pig.</summary>
public static class CreativePictures
{
    const int Width = 400;
    const int Height = 300;

    static readonly SKColor Blush = new(0xFFF6CFC4);
    static readonly SKColor Rose = new(0xFFE39A92);
    static readonly SKColor Shade = new(0xFFB4655F);
    static readonly SKColor Ink = new(0xFF4A2226);

    public static Texture[] All(Style style)
    {
        var stack = new ChipPile(style.Fonts, new(-21, -12, 5, "250", 8), new(21, -12, 4, "100", 6), new(0, 25, 2, "25", 3));
        var heap = new ChipPile(
            style.Fonts,
            new(0, -18, 7, "1K", 14), new(-42, -12, 6, "500", 10), new(42, -12, 5, "250", 11),
            new(-21, 26, 4, "100", 5), new(21, 26, 2, "25", 7));

        return
        [
            new("stack", Width, Height, canvas => stack.Look.Paint(canvas, new(20, 24, Width - 20, Height - 26), default)),
            new("heap", Width, Height, canvas => heap.Look.Paint(canvas, new(20, 8, Width - 20, Height - 22), default)),
            new("piggy", Width, Height, PaintPig),
        ];
    }

    static void PaintPig(SKCanvas canvas)
    {
        using (var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6))
        using (var shadow = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(140), MaskFilter = soft })
        {
            canvas.DrawOval(198, 276, 118, 9, shadow);
        }

        // The tail, the far legs and the far ear lie behind the body.
        Line("M84 160 C58 166 46 146 58 136 C70 128 76 150 56 154 C46 156 40 150 37 144", Rose, 7);
        // Equal colours at both ends make the gradient flat, which keeps the far parts duller than
        // the near ones.
        Fill("M150 230 h34 l-3 38 q-14 7 -28 0 Z M254 224 h32 l-2 44 q-14 7 -27 0 Z M268 104 Q284 74 306 68 Q316 100 300 130 Z", Shade, Shade);
        Fill("M110 220 h42 l-4 53 q-16 8 -32 0 Z M214 230 h42 l-4 44 q-16 8 -33 0 Z", Rose, Shade);
        Fill("M76 170 C76 110 130 80 198 80 C258 80 300 106 314 146 L338 150 "
            + "L338 200 L308 206 C290 238 250 254 198 254 C128 254 76 226 76 170 Z", Blush, Rose);
        // An arc that returns to its own start draws nothing, so a full ellipse needs two halves.
        // The coin is made the same way.
        Fill("M324 175 a15 26 0 1 0 30 0 a15 26 0 1 0 -30 0", Rose, Shade);
        Line("M335 168 v12 M345 168 v12", Ink, 4);
        Fill("M232 106 Q238 70 264 58 Q284 90 272 122 Q250 122 232 106 Z", Rose, Shade);
        // Round caps add half the width at either end, so this stroke of 5 becomes an eye 12 wide
        // and 17 high.
        Line("M284 146 v5", Ink, 12);
        Line("M274 196 Q288 206 302 198", Shade, 3.5f);
        Line("M100 150 Q110 116 144 104", SKColors.White.WithAlpha(150), 7);
        Line("M158 94 Q186 87 214 92", Ink, 8);

        // A spade on its side, and a coin on its way in.
        Fill("M180 140 C166 160 148 168 148 184 C148 198 168 202 177 190 Q176 204 168 210 "
            + "h24 Q184 204 183 190 C192 202 212 198 212 184 C212 168 194 160 180 140 Z",
            new(0xFF9A2C3B), new(0xFF6E1A27));
        // Centred at 186, over the middle of the slot, which runs from 158 to 214. The lower edge
        // at 74 stays clear above it.
        Fill("M156 44 a30 30 0 1 0 60 0 a30 30 0 1 0 -60 0", new(0xFFF6DFA4), new(0xFFC4933F));
        Line("M164 44 a22 22 0 1 0 44 0 a22 22 0 1 0 -44 0 M186 33 l8 11 l-8 11 l-8 -11 Z", new(0xFFA87A2E), 2.5f);

        void Fill(string outline, SKColor top, SKColor bottom)
        {
            using var path = SKPath.ParseSvgPathData(outline);
            // The gradient spans the bounds of the whole outline, so parts given in one string
            // share one shading. Bounds count control points too: the near legs end at 278, but
            // their gradient runs on to 282.
            using var light = SKShader.CreateLinearGradient(
                new(0, path.Bounds.Top), new(0, path.Bounds.Bottom), [top, bottom], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsAntialias = true, Shader = light };
            canvas.DrawPath(path, paint);
        }

        void Line(string course, SKColor color, float width)
        {
            using var path = SKPath.ParseSvgPathData(course);
            using var paint = new SKPaint { IsAntialias = true, IsStroke = true, Color = color, StrokeWidth = width, StrokeCap = SKStrokeCap.Round };
            canvas.DrawPath(path, paint);
        }
    }
}
