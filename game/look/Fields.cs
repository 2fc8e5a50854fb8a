/*
 * Paints input boxes and drop-downs from the state in their ControlFace. Text and Area both go
 * through Field, which paints the box and the hint, hands the text to Typed or to TypedLines, and
 * adds a message below if there is one. The flag On has two meanings: in a field it marks a
 * warning, in a drop-down it turns the arrow round and keeps the body highlighted. Detail likewise
 * serves as hint or as warning.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints text fields and drop-downs.</summary>
sealed class Fields(Lettering letters)
{
    const float Inset = 24;
    const float OneLine = 72;

    readonly TypedLines lines = new(letters);

    public void Text(SKCanvas canvas, SKRect area, in ControlFace face) => Field(canvas, area, face, manyLines: false);

    public void Area(SKCanvas canvas, SKRect area, in ControlFace face) => Field(canvas, area, face, manyLines: true);

    void Field(SKCanvas canvas, SKRect area, in ControlFace face, bool manyLines)
    {
        // A tall area keeps the corners and the hint's place of a field 72 high, rather than
        // centring the hint in its whole height.
        var firstLine = manyLines ? OneLine : area.Height;
        var corner = Surfaces.Corner(firstLine);
        var dead = face.State == ControlState.Disabled;
        var typing = face.State == ControlState.Typing;
        canvas.Body(area, corner, Palette.Dark(dead ? 0.16f : 0.42f));
        // The order decides: a warning outranks typing, and both outrank hovering and the disabled
        // look.
        var edge = face.On ? Palette.Warning
            : typing ? Palette.LightGold
            : Palette.Light(face.State == ControlState.Hovered ? 0.34f : dead ? 0.09f : 0.18f);
        canvas.Edge(area, corner, face.On || typing ? 2 : 1.2f, edge);

        var room = new SKRect(area.Left + Inset, area.Top, area.Right - Inset, area.Top + firstLine);
        var size = face.TextSizeOr(26);
        // With On set, Detail holds the warning, so it must not show up as a hint as well.
        if (string.IsNullOrEmpty(face.Text) && !face.On)
            letters.Write(canvas, face.Detail, room, letters.Words, size, Palette.Quiet.Faded(dead ? 0.37f : 0.75f));
        var ink = Palette.Ivory.Faded(dead ? 0.5f : 1);
        if (manyLines) lines.Draw(canvas, new(room.Left, area.Top + 17, room.Right, area.Bottom - 8), face, size, ink, typing);
        else Typed(canvas, room, face, size, ink, typing);

        if (!face.On) return;
        // The message lies outside the area, from 6 to 38 below it, so anything placed there
        // collides with it.
        var below = new SKRect(room.Left, area.Bottom + 6, area.Right, area.Bottom + 38);
        letters.Write(canvas, face.Detail, below, letters.Words, 21, VectorArt.Hex(0xF0A098));
    }

    public void DropDown(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var strength = face.State == ControlState.Disabled ? 0.5f : 1;
        Buttons.QuietBody(canvas, area, face.On ? ControlState.Hovered : face.State, face.OnTable);
        var x = area.Right - 36;
        // The text ends 56 before the right edge, which leaves 8 between it and the arrow, 24 wide
        // around x.
        var room = new SKRect(area.Left + Inset, area.Top, x - 20, area.Bottom);
        var size = face.TextSizeOr(26);
        letters.Write(canvas, face.Text, room, letters.Words, size, Palette.Ivory.Faded(strength));
        canvas.At(x, area.MidY, () => canvas.Icon("down", 0, 0, 24, Palette.LightGold.Faded(strength), 2), degrees: face.On ? 180 : 0);
    }

    /// <summary>The caret stays in view.</summary>
    void Typed(SKCanvas canvas, SKRect room, in ControlFace face, float size, SKColor ink, bool typing)
    {
        var text = face.Text ?? "";
        // One letter is enough to switch the whole text to the serif, so measuring and writing
        // must share this role.
        var role = text.Any(char.IsLetter) ? letters.Words : letters.Numbers;
        // BehindCaret counts the characters after the caret and may not exceed the length: with
        // "12345" and 2, this is the width of "123". Without typing it is 0, so the text shows
        // from its start.
        var caret = text == "" || !typing ? 0 : letters.Width(text[..^face.BehindCaret], role, size, verbatim: true);
        canvas.Save();
        // Clipped before the shift, so that the window stays put while the text moves under it.
        canvas.ClipRect(new(room.Left - 2, room.Top, room.Right + 2, room.Bottom));
        // In a room of 200, a caret at 230 shifts the text by 36 and lands at 194. The 6 hold the
        // caret's gap of 3 and its usual width of 2.4.
        canvas.Translate(room.Left - Math.Max(0, caret + 6 - room.Width), 0);
        var width = text == "" ? 0 : letters.Width(text, role, size, verbatim: true);
        if (face.Marked) canvas.Body(new(-3, room.MidY - 19, width + 3, room.MidY + 19), 6, Palette.Gold.Faded(0.35f));
        // The room follows the text and not the field, so a long text is cut by the clip instead
        // of shrinking.
        letters.Write(canvas, text, new(0, room.Top, width + 1, room.Bottom), role, size, ink, verbatim: true);
        if (typing && !face.Marked)
        {
            using var paint = new SKPaint { Color = Palette.LightGold };
            var left = caret + (face.BehindCaret == 0 ? 3 : -1);
            canvas.DrawRect(new(left, room.MidY - 17, left + canvas.AtLeastAPixel(2.4f), room.MidY + 17), paint);
        }

        canvas.Restore();
    }
}
