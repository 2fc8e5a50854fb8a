/*
 * Paints the small pieces that float above other controls and keeps nothing between calls. Tooltip
 * and Bubble decide where their tip belongs, let Pointed draw the body, and then write on top of
 * it. TooltipWidth measures what Tooltip writes, so the sizes and margins of the two belong
 * together. Toast lays itself out from both ends inwards and gives its words the room that
 * remains.
 */
using System.Globalization;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints toasts, tooltips and the dot for something new.</summary>
sealed class Notes(Lettering letters, Counters counters)
{
    const float PointHeight = 11;

    public void Tooltip(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        const float corner = 18;
        // The tip stays 32 from either side, so that its foot, 13.75 each way, keeps off the
        // rounded corners. In an area from 0 to 200, a Value of 0.05 asks for 10 and gets 32. The
        // area must be at least 64 wide, since Math.Clamp throws when its limits cross.
        var point = Math.Clamp(area.Left + (area.Width * face.Value), area.Left + corner + 14, area.Right - corner - 14);
        Pointed(canvas, area, corner, point, PointHeight, below: face.On);
        var room = new SKRect(area.Left + 16, area.Top, area.Right - 16, area.Bottom);
        if (face.Detail is null)
        {
            letters.Write(canvas, face.Text, room, letters.Words, face.TextSize > 0 ? face.TextSize : 23, Palette.Ivory, TextAlign.Middle);
            return;
        }

        var upper = new SKRect(room.Left, area.MidY - 34, room.Right, area.MidY);
        var lower = new SKRect(room.Left, area.MidY + 1, room.Right, area.MidY + 35);
        letters.Write(canvas, face.Detail, upper, letters.Words, 23, Palette.Quiet, TextAlign.Middle);
        letters.Write(canvas, face.Text, lower, letters.Numbers, 25, Palette.Ivory, TextAlign.Middle);
    }

    public float TooltipWidth(float height, in ControlFace face)
    {
        // The 48 holds the margins of 16 that Tooltip leaves at both sides, and 16 to spare. A
        // detail 120 wide over a text 90 wide gives 168.
        var detail = face.Detail is { } text ? letters.Width(text, letters.Words, 23) : 0;
        return Math.Max(detail, letters.Width(face.Text ?? "", letters.Words, 25)) + 48;
    }

    /// <summary>A value in a bubble that points down at a place.</summary>
    public void Bubble(SKCanvas canvas, float x, float bottom, string text)
    {
        const float size = 22;
        var width = letters.Width(text, letters.Numbers, size) + 28;
        // The tip reaches PointHeight below the box: with bottom at 100, the box runs from 58 to
        // 100 and the tip ends at 111.
        var area = Surfaces.Box(x - (width / 2), bottom - 42, width, 42);
        Pointed(canvas, area, 12, x, PointHeight, below: true);
        letters.Write(canvas, text, area, letters.Numbers, size, Palette.Ivory, TextAlign.Middle);
    }

    public void Dot(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // The rim takes the whole area and the dot 2.5 less: 20 by 20 gives radii of 10 and 7.5.
        var radius = (Math.Min(area.Width, area.Height) / 2) - 2.5f;
        canvas.Dot(area.MidX, area.MidY, radius + 2.5f, VectorArt.Hex(0x0A0F0D));
        canvas.Dot(area.MidX, area.MidY, radius, Palette.News);
        canvas.Dot(area.MidX - (radius * 0.25f), area.MidY - (radius * 0.3f), radius * 0.35f, Palette.Light(0.35f));
    }

    public void Toast(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var height = area.Height;
        var corner = Surfaces.Corner(height);
        canvas.Shadow(area, corner, 10, 18, 0.55f);
        canvas.Body(area, corner, VectorArt.Hex(0x24312C), VectorArt.Hex(0x111917));
        canvas.Edge(area, corner, 1.4f, Palette.Hairline(0.8f, 0.7f));

        var left = area.Left + (height * 0.22f);
        if (face.Icon is { } icon)
        {
            var size = height * 0.56f;
            var disc = Surfaces.Box(left, area.MidY - (size / 2), size, size);
            canvas.Body(disc, size / 2, VectorArt.Hex(0x2C8259), VectorArt.Hex(0x17573B));
            canvas.Icon(icon, disc.MidX, disc.MidY, size * 0.56f, Palette.Ivory, 2.2f);
            left = disc.Right + (height * 0.24f);
        }

        // Amount paints the reward and returns its width, so it must run before the words, which
        // may only use what is left.
        var right = area.Right - (height * 0.32f);
        if (face.Detail is { } reward)
            right -= counters.Amount(canvas, new(left, area.Top, right, area.Bottom), reward, 27, Palette.Ivory, TextAlign.Right) + (height * 0.2f);
        letters.Write(canvas, face.Text, new(left, area.Top, right, area.Bottom), letters.Words, 26, Palette.Ivory);
    }

    /// <summary>A small body with a point towards what it belongs to.</summary>
    static void Pointed(SKCanvas canvas, SKRect area, float corner, float x, float height, bool below)
    {
        // The sign turns the tip around. With an edge at 100 and a height of 11, a tip below has
        // its foot at 98 and its end at 111; the foot lies 2 inside the body, so that the union
        // leaves no seam.
        var (y, down) = below ? (area.Bottom, 1) : (area.Top, -1);
        using var builder = new SKPathBuilder();
        using var rounded = new SKRoundRect(area, corner);
        builder.AddRoundRect(rounded);
        using var body = builder.Detach();
        // Path data needs a point as decimal sign, which some cultures would replace with a comma.
        using var point = VectorArt.Path(string.Create(
            CultureInfo.InvariantCulture,
            $"M{x - (height * 1.25f)} {y - (down * 2)} L{x} {y + (down * height)} L{x + (height * 1.25f)} {y - (down * 2)} Z"));
        using var shape = body.Op(point, SKPathOp.Union);

        // The shadow is painted only outside the shape. The clip is set before the shift, so it
        // stays in place while the shadow drops by 5; both must be undone before the body is
        // filled.
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Difference, true);
        canvas.Translate(0, 5);
        using (var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9))
        using (var shadow = new SKPaint { IsAntialias = true, Color = Palette.Dark(0.55f), MaskFilter = soft })
        {
            canvas.DrawPath(shape, shadow);
        }

        canvas.Restore();
        using var ground = Surfaces.Down(area.Top, area.Bottom, VectorArt.Hex(0x2A3732, 250), VectorArt.Hex(0x141C19, 252));
        using var fill = new SKPaint { IsAntialias = true, Shader = ground };
        canvas.DrawPath(shape, fill);
        using var gold = Surfaces.Down(area.Top, area.Bottom, Palette.Hairline(0.8f, 0.75f));
        using var edge = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = canvas.AtLeastAPixel(1.3f), Shader = gold };
        canvas.DrawPath(shape, edge);
    }
}
