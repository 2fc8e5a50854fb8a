/*
 * Paints plates, chips and numbers straight onto a canvas and keeps nothing between calls but the
 * lettering. An amount is measured and painted by the same width formula, so a caller that asks
 * AmountWidth first gets the width that Amount fills unless it has to shrink. Sizes mostly follow
 * from the height of the area.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints the balance, amounts of chips and countdowns.</summary>
sealed class Counters(Lettering letters)
{
    /// <summary>
    /// Paints the plate, the chip and the button, but writes no number.
    /// </summary>
    public void Balance(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // A disabled balance stays readable, and only loses its button.
        var disabled = face.State == ControlState.Disabled;
        Buttons.QuietBody(canvas, area, disabled ? ControlState.Normal : face.State, face.OnTable && !disabled);
        var height = area.Height;
        canvas.Chip(area.Left + (height * 0.52f), area.MidY, height * 0.6f);

        // The same gap lies above, below and to the right of the button: a height of 60 gives a
        // button of 39.6 and gaps of 10.2.
        var button = height * 0.66f;
        var gap = (height - button) / 2;
        if (face.Icon is { } icon && !disabled)
        {
            var box = Surfaces.Box(area.Right - gap - button, area.Top + gap, button, button);
            canvas.Body(box, button * 0.3f, Palette.Gold.Faded(0.15f));
            canvas.Edge(box, button * 0.3f, 1.5f, Palette.LightGold.Faded(0.78f));
            canvas.Icon(icon, box.MidX, box.MidY, button * 0.62f, Palette.LightGold, 2.6f);
        }
    }

    /// <summary>
    /// The width grows with the size, so one factor fits both chip and number: if 125 are needed
    /// and 100 are there, size 40 becomes 32.
    /// </summary>
    public void Amount(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // A long number shrinks with its chip rather than being cut off.
        var size = AmountSize(area.Height, face) * Math.Min(1, area.Width / AmountWidth(area.Height, face));
        Amount(canvas, area, face.Text ?? "", size, face.State == ControlState.Disabled ? Palette.Quiet : Palette.Ivory, TextAlign.Middle);
    }

    /// <summary>Paints a chip and a number, and returns their width.</summary>
    public float Amount(SKCanvas canvas, SKRect area, string number, float size, SKColor ink, TextAlign align)
    {
        var width = AmountWidth(number, size);
        var left = align switch
        {
            TextAlign.Left => area.Left,
            TextAlign.Middle => area.MidX - (width / 2),
            _ => area.Right - width,
        };
        // The chip is 1.22 sizes wide and starts flush at the left. At size 50 it takes 61 and the
        // number starts at 78, which leaves 17 between them.
        canvas.Chip(left + (size * 0.61f), area.MidY, size * 1.22f);
        // Write shrinks what doesn't fit, so the room is one unit wider than the measured text.
        letters.Write(canvas, number, new(left + (size * 1.56f), area.Top, left + width + 1, area.Bottom), letters.StrongNumbers, size, ink);
        return width;
    }

    public float AmountWidth(float height, in ControlFace face) => AmountWidth(face.Text ?? "", AmountSize(height, face));

    public void Countdown(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // Measures are meant for a height of 60 and grow with it: at 90 a unit is 1.5, and the
        // text starts 90 from the left.
        var unit = area.Height / 60;
        canvas.Body(area, 18 * unit, Palette.Light(0.045f));
        canvas.Edge(area, 18 * unit, 1.1f, Palette.Light(0.1f));
        canvas.Icon("clock", area.Left + (34 * unit), area.MidY, 28 * unit, Palette.LightGold, 1.8f);
        var room = new SKRect(area.Left + (60 * unit), area.Top, area.Right - (14 * unit), area.Bottom);
        letters.Write(canvas, face.Text, room, letters.Numbers, 29 * unit, Palette.Ivory);
    }

    float AmountWidth(string number, float size) => (size * 1.56f) + letters.Width(number, letters.StrongNumbers, size);

    /// <summary>
    /// The inverse of the chip's factor: a height of 61 falls back to size 50, whose chip is 61
    /// high and just fills the area.
    /// </summary>
    static float AmountSize(float height, in ControlFace face) => face.TextSizeOr(height / 1.22f);
}
