/*
 * Paints result words, questions, prompts and the band behind them. Each painter takes its letter
 * size from the face or falls back on a default, which for results and questions is a share of the
 * area's height. Result and QuietResult write words only, while Question draws the band first and
 * then its words on top. Strip gives the band and its hairlines the same fade to the sides.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Large words over the table or over its darkened picture.</summary>
sealed class Banners(Lettering letters)
{
    /// <summary>
    /// Paired by index with SideStrengths, so both need the same length. The stops mirror each
    /// other around the middle: full strength from 0.34 to 0.66, nothing at either end.
    /// </summary>
    static readonly float[] SidePlaces = [0, 0.07f, 0.17f, 0.27f, 0.34f, 0.66f, 0.73f, 0.83f, 0.93f, 1];
    static readonly float[] SideStrengths = [0, 0.1f, 0.5f, 0.9f, 1, 1, 0.9f, 0.5f, 0.1f, 0];

    /// <summary>It fades out to both sides between two hairlines, so that it has no corners. Only a win has gold ones.</summary>
    public static void Band(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        Strip(canvas, area, VectorArt.Hex(0x050807, 190));
        var hairline = face.On ? Palette.LightGold.Faded(0.88f) : Palette.Quiet.Faded(0.4f);
        // Half the thickness, because each hairline lies across the band's edge, half inside and
        // half outside.
        var half = canvas.AtLeastAPixel(1.8f) / 2;
        foreach (var y in (ReadOnlySpan<float>)[area.Top, area.Bottom]) Strip(canvas, new(area.Left, y - half, area.Right, y + half), hairline);
    }

    public void Result(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var size = face.TextSizeOr(area.Height * 0.54f);
        // A detail pushes the main words up. In an area 200 high the letters are 108, their middle
        // moves up by 33, and the detail gets the space from 32 to 84 below the centre.
        var middle = area.MidY - (face.Detail is null ? 0 : area.Height * 0.165f);
        var room = new SKRect(area.Left + (area.Width * 0.2f), middle - (size * 0.6f), area.Right - (area.Width * 0.2f), middle + (size * 0.6f));
        letters.Shining(canvas, face.Text ?? "", room, size, 0);
        var below = new SKRect(room.Left, area.MidY + (area.Height * 0.16f), room.Right, area.MidY + (area.Height * 0.42f));
        letters.Write(canvas, face.Detail, below, letters.Words, size * 0.42f, Palette.Ivory, TextAlign.Middle);
    }

    /// <summary>A loss or a push has no gold.</summary>
    public void QuietResult(SKCanvas canvas, SKRect area, in ControlFace face) => Quiet(canvas, area, face, Palette.Quiet);

    public void Question(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        Band(canvas, area, face);
        Quiet(canvas, area, face, Palette.Ivory);
    }

    public void Prompt(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var size = face.TextSizeOr(54);
        var rule = area.Bottom - 10;
        // Measured upwards from the rule, so larger letters grow away from it: at size 54 the room
        // reaches from 18.36 to 83.16 above it.
        var room = new SKRect(area.Left, rule - (size * 1.54f), area.Right, rule - (size * 0.34f));
        letters.Shadowed(canvas, face.Text, room, size, Palette.Ivory);
        canvas.Rule(area.MidX, rule, Math.Min(area.Width / 2, size * 3.9f), Palette.Gold);
    }

    public void Display(SKCanvas canvas, SKRect area, in ControlFace face) =>
        letters.Shining(canvas, face.Text ?? "", area, face.TextSizeOr(76), 0.6f);

    void Quiet(SKCanvas canvas, SKRect area, in ControlFace face, SKColor ink)
    {
        var size = face.TextSizeOr(area.Height * 0.44f);
        // Leaves a fifth of the width free on each side, where the band fades out.
        var room = new SKRect(
            area.Left + (area.Width * 0.2f), area.MidY - (size * 0.6f), area.Right - (area.Width * 0.2f), area.MidY + (size * 0.6f));
        letters.Write(canvas, face.Text, room, letters.Words, size, ink, TextAlign.Middle);
    }

    static void Strip(SKCanvas canvas, SKRect area, SKColor color)
    {
        var colors = Array.ConvertAll(SideStrengths, strength => color.Faded(strength));
        using var shader = Surfaces.Across(area.Left, area.Right, colors, SidePlaces);
        using var paint = new SKPaint { IsAntialias = true, IsDither = true, Shader = shader };
        canvas.DrawRect(area, paint);
    }
}
