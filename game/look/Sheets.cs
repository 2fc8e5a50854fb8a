/*
 * Paints the large surfaces that other controls lie on, and the fades that lead the eye along
 * them. Sheet and Panel build up from back to front: shadow, body, light, edge. RowEnds and
 * ListEnds are overlays that darken only the ends where more content follows, through RowEnd and
 * ListEnd. Those two share one convention: a positive fade runs right or down from its edge, a
 * negative one left or up.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints sheets and panels, and the darkness behind them.</summary>
sealed class Sheets(Style style)
{
    static readonly SKColor Tray = VectorArt.Hex(0x0A1210);

    public void Sheet(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var corner = style.SheetCorner;
        canvas.Shadow(area, corner, 18, 34, 0.62f);
        canvas.Body(area, corner, VectorArt.Hex(0x1D2924), VectorArt.Hex(0x121A18), VectorArt.Hex(0x0B110F));
        // The lamp hangs 60 above the sheet, so only the lower part of its circle shows. On a
        // sheet 1000 wide it has a radius of 620 and reaches 560 down.
        canvas.Inside(area, corner, inside =>
        {
            using var lamp = SKShader.CreateRadialGradient(
                new(area.MidX, area.Top - 60),
                area.Width * 0.62f,
                [Palette.LightGold.WithAlpha(20), Palette.LightGold.WithAlpha(0)],
                SKShaderTileMode.Clamp);
            using var paint = new SKPaint { IsDither = true, Shader = lamp };
            inside.DrawRect(area, paint);
        });
        canvas.Gleam(area, corner, 0.16f, 40);
        canvas.Edge(area, corner, 1.3f, Palette.Hairline(0.72f, 0.6f));
    }

    public void Panel(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var corner = style.PanelCorner(area.Height);
        if (face.OnTable)
        {
            canvas.Glass(area, corner);
            return;
        }

        canvas.Shadow(area, corner, 4, 7, 0.36f);
        canvas.Body(area, corner, VectorArt.Hex(0x25312C), VectorArt.Hex(0x131B18));
        canvas.Gleam(area, corner, 0.17f);
        canvas.Edge(area, corner, 1.3f, Palette.Hairline(0.66f, 0.62f));
    }

    /// <summary>Fades out the ends of a tray, with an arrow where more follows.</summary>
    public void RowEnds(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var corner = style.PanelCorner(area.Height);
        // A Value of 0 means the default, not the absence of a fade: a tray 80 high then fades
        // over 44.
        var fade = area.Height * (face.Value > 0 ? face.Value : 0.55f);
        // Copied to locals because a lambda cannot capture an in parameter.
        var (before, after) = (!face.First, !face.Last);
        // Area and corner shrink by the same 2.4, so the fades stay within the tray's edge and
        // follow its curve.
        canvas.Inside(area.Inset(2.4f), corner - 2.4f, inside =>
        {
            if (before) RowEnd(inside, area, area.Left, fade);
            if (after) RowEnd(inside, area, area.Right, -fade);
        });
    }

    /// <summary>Fades out the ends of a list into its sheet.</summary>
    public static void ListEnds(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // The two colours lie close to those of Sheet's body near its top and bottom. If that
        // gradient changes, these must follow, or the fades will show as bands.
        if (!face.First) ListEnd(canvas, area, area.Top, 40, VectorArt.Hex(0x1B2622));
        if (!face.Last) ListEnd(canvas, area, area.Bottom, -40, VectorArt.Hex(0x0D1311));
    }

    /// <summary>A soft dark band at an edge of the window, so that controls read over any cloth.</summary>
    public static void Shade(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var strength = face.Value > 0 ? face.Value : 0.5f;
        // On puts the dark side at the top, otherwise it is at the bottom; the opposite side is
        // clear.
        using var shader = Surfaces.Down(area.Top, area.Bottom, Palette.Dark(face.On ? strength : 0), Palette.Dark(face.On ? 0 : strength));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);
    }

    /// <summary>A soft shadow behind words that have no background, since bright cards may lie there.</summary>
    public static void Pool(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        canvas.Save();
        canvas.Translate(area.MidX, area.MidY);
        // A circle of radius 1 is stretched into an ellipse that fills the area: 300 by 60 scales
        // it by 150 and 30. The darkness ends at the rim, so the corners of the square stay clear.
        canvas.Scale(area.Width / 2, area.Height / 2);
        using var shader = SKShader.CreateRadialGradient(
            new(0, 0),
            1,
            [Palette.Dark(0.6f), Palette.Dark(0.45f), Palette.Dark(0)],
            [0, 0.45f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = shader };
        canvas.DrawRect(new(-1, -1, 1, 1), paint);
        canvas.Restore();
    }

    static void RowEnd(SKCanvas canvas, SKRect area, float edge, float fade)
    {
        using var shader = Surfaces.Across(edge, edge + fade, [Tray.WithAlpha(250), Tray.WithAlpha(215), Tray.WithAlpha(0)], [0, 0.35f, 1]);
        using var paint = new SKPaint { IsDither = true, Shader = shader };
        // A negative fade puts its far end left of the edge, so the two are sorted for the
        // rectangle. An edge at 500 with a fade of -44 covers 456 to 500.
        canvas.DrawRect(new(Math.Min(edge, edge + fade), area.Top, Math.Max(edge, edge + fade), area.Bottom), paint);
        // A positive fade belongs to the left end, so its arrow points left.
        var arrow = fade > 0 ? "M5 -11 L-5 0 L5 11" : "M-5 -11 L5 0 L-5 11";
        canvas.At(edge + (fade * 0.26f), area.MidY, () => canvas.Line(arrow, Palette.LightGold, 2.6f));
    }

    static void ListEnd(SKCanvas canvas, SKRect area, float edge, float fade, SKColor ground)
    {
        // Fades to the same colour without opacity, starting at the edge: for a bottom at 600 and
        // a fade of -40 it is solid at 600 and gone at 560.
        using var shader = Surfaces.Down(edge, edge + fade, ground, ground.WithAlpha(0));
        using var paint = new SKPaint { IsDither = true, Shader = shader };
        canvas.DrawRect(new(area.Left, Math.Min(edge, edge + fade), area.Right, Math.Max(edge, edge + fade)), paint);
    }
}
