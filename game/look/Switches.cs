/*
 * Paints two controls whose knob stands at a value from 0 to 1, with the track first and the knob
 * over it. Both clamp the value before placing the knob, so one that overshoots cannot push it off
 * its track. A disabled control loses the knob's shadow and takes the dead colours. Slider also
 * has Notes draw a bubble with the face's text while it is pressed.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints switches and sliders.</summary>
sealed class Switches(Notes notes)
{
    public void Switch(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // Most lengths are meant for a switch 46 high and scale from there: at 92 the knob's
        // margin of 5 becomes 10.
        var unit = area.Height / 46;
        var dead = face.State == ControlState.Disabled;
        var hovered = face.State == ControlState.Hovered;
        var strength = dead ? 0.45f : 1;
        var round = area.Height / 2;

        canvas.Body(area, round, face.On
            ? [VectorArt.Hex(0x17573B).Faded(strength), VectorArt.Hex(0x2C8259).Faded(strength)]
            : [Palette.Dark(0.55f * strength), Palette.Dark(0.34f * strength)]);
        canvas.Edge(area, round, 1.4f * unit, face.On
            ? Palette.LightGold.Faded((hovered ? 1 : 0.8f) * strength)
            : Palette.Light((hovered ? 0.42f : 0.24f) * strength));

        var way = Math.Clamp(face.Value, 0, 1);
        if (face.On && !dead)
            canvas.Icon("tick", area.Left + (area.Height * 0.56f), area.MidY, 20 * unit, Palette.Ivory.Faded(0.85f * way), 2.4f);

        var radius = round - (5 * unit);
        // The knob's middle travels the width less one height: 80 by 46 leaves 34, so halfway it
        // stands 23 + 17 = 40 from the left.
        var x = area.Left + round + ((area.Width - area.Height) * way);
        var wider = face.State == ControlState.Pressed ? 5 * unit : 0;
        // A pressed knob stretches only towards the middle of the track and keeps its margin at
        // the end where it rests.
        var knob = new SKRect(x - radius - (face.On ? wider : 0), area.MidY - radius, x + radius + (face.On ? 0 : wider), area.MidY + radius);
        if (!dead) canvas.Glow(new(knob.Left, knob.Top + (2 * unit), knob.Right, knob.Bottom + (2 * unit)), radius, 3 * unit, Palette.Dark(0.5f));
        canvas.Body(knob, radius, dead ? Palette.DeadKnob : face.On ? Palette.Knob : Palette.IdleKnob);
    }

    public void Slider(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var dead = face.State == ControlState.Disabled;
        var pressed = face.State == ControlState.Pressed;
        var value = Math.Clamp(face.Value, 0, 1);
        var y = area.MidY;
        // At 0 and 1 this is the very end of the area, so half the knob hangs outside it.
        var x = area.Left + (area.Width * value);
        const float thick = 8;
        Bars.Track(canvas, new(area.Left, y - (thick / 2), area.Right, y + (thick / 2)), value, dead ? [Palette.Light(0.16f)] : Palette.Filling);

        var radius = pressed ? 20f : 17f;
        if (pressed || face.State == ControlState.Hovered) canvas.Dot(x, y, radius + 10, Palette.LightGold.Faded(0.2f));

        var knob = new SKRect(x - radius, y - radius, x + radius, y + radius);
        if (!dead) canvas.Glow(new(knob.Left, knob.Top + 3, knob.Right, knob.Bottom + 3), radius, 4, Palette.Dark(0.55f));
        canvas.Body(knob, radius, dead ? Palette.DeadKnob : Palette.Knob);
        if (!dead) canvas.Ring(x, y, radius - 5, Palette.Gold, 1.6f);
        if (pressed && face.Text is { } text) notes.Bubble(canvas, x, knob.Top - 14, text);
    }
}
