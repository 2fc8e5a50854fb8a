/*
 * Paints the parts of lists and menus from the state in their face. Well and Choice bring their
 * own background through Ground, while Row and MenuEntry add only a highlight, a dividing line and
 * their content to what is already painted. First and Last tell an entry where its group ends,
 * which decides on the line above it and on its round corners. TextEnd repeats the left half of
 * Row's layout as a measurement.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Paints the rows and fields of a list, and their background.</summary>
sealed class Rows(Lettering letters)
{
    const float Inset = 24;
    const float GroupCorner = 24;
    const float MenuCorner = 20;

    public void Well(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var corner = GroupCorner;
        Ground(canvas, area, corner, face);
    }

    public void Row(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var strength = face.State == ControlState.Disabled ? 0.5f : 1;
        Highlight(canvas, area, GroupCorner, face);
        if (!face.First) canvas.Hairline(area.Left + Inset, area.Right - Inset, area.Top, 1.1f, Palette.Light(0.085f));

        var left = area.Left + Inset;
        // Value is a width kept free at the right end. From here on, left and right close in as
        // icon, mark and detail take their room, so the order of these steps sets the layout.
        var right = area.Right - Inset - face.Value;
        if (face.Icon is { } icon)
        {
            canvas.Icon(icon, left + 15, area.MidY, 30, Palette.LightGold.Faded(0.92f * strength));
            left += 50;
        }

        if (face.Mark is { } mark)
        {
            canvas.Icon(mark, right - 8, area.MidY, 24, Palette.Quiet.Faded(strength), 2);
            right -= 32;
        }

        if (face.Detail is { } detail)
        {
            // The detail may use the right 55 percent, but the text gets back what it leaves.
            // Between 24 and 424 the detail's room starts at 204; if it turns out 100 wide, the
            // text may run to 308.
            var room = new SKRect(left + ((right - left) * 0.45f), area.Top, right, area.Bottom);
            right -= letters.Write(canvas, detail, room, letters.Words, 25, Palette.Quiet.Faded(strength), TextAlign.Right) + 16;
        }

        letters.Write(canvas, face.Text, new(left, area.Top, right, area.Bottom), letters.Words, SizeOf(face), Palette.Ivory.Faded(strength));
    }

    /// <summary>
    /// Counted from the row's left edge: an icon and a text 120 wide end at 194. Inset, the 50 for
    /// the icon and SizeOf must stay as in Row. It does not consider the mark, detail or Value that
    /// may cut the text short.
    /// </summary>
    public float TextEnd(float height, in ControlFace face) =>
        Inset + (face.Icon is null ? 0 : 50) + letters.Width(face.Text ?? "", letters.Words, SizeOf(face));

    public void Choice(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var corner = 22f;
        Ground(canvas, area, corner, face);

        var strength = face.State == ControlState.Disabled ? 0.5f : 1;
        // The centre of the ring. Its radius is 15, so text that stops 28 before the centre keeps
        // a gap of 13.
        var x = area.Right - 40;
        letters.Write(
            canvas, face.Text, new(area.Left + 26, area.Top, x - 28, area.Bottom), letters.Words, SizeOf(face), Palette.Ivory.Faded(strength));
        if (!face.On)
        {
            canvas.Ring(x, area.MidY, 15, Palette.Light(face.State == ControlState.Hovered ? 0.5f : 0.28f * strength), 1.6f);
            return;
        }

        canvas.Ring(x, area.MidY, 15, Palette.LightGold.Faded(strength), 1.8f);
        canvas.Icon("tick", x, area.MidY, 20, Palette.LightGold.Faded(strength), 2.4f);
    }

    public void Menu(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        canvas.Shadow(area, MenuCorner, 14, 26, 0.6f);
        canvas.Body(area, MenuCorner, VectorArt.Hex(0x26332E), VectorArt.Hex(0x151D1B));
        canvas.Edge(area, MenuCorner, 1.3f, Palette.Hairline(0.72f, 0.66f));
    }

    public void MenuEntry(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // The inset equals the width of Menu's edge, which the highlight would otherwise cover.
        Highlight(canvas, area.Inset(1.3f), MenuCorner, face);
        if (!face.First) canvas.Hairline(area.Left + Inset, area.Right - Inset, area.Top, 1.1f, Palette.Light(0.085f));
        var room = new SKRect(area.Left + Inset, area.Top, area.Right - (face.On ? 60 : Inset), area.Bottom);
        var size = face.TextSizeOr(25);
        var strength = face.State == ControlState.Disabled ? 0.5f : 1;
        letters.Write(canvas, face.Text, room, letters.Words, size, (face.On ? Palette.LightGold : Palette.Ivory).Faded(strength));
        if (face.On) canvas.Icon("tick", area.Right - 36, area.MidY, 24, Palette.LightGold, 2.2f);
    }

    static float SizeOf(in ControlFace face) => face.TextSizeOr(26);

    static void Ground(SKCanvas canvas, SKRect area, float corner, in ControlFace face)
    {
        var hovered = face.State == ControlState.Hovered;
        canvas.Body(area, corner, face.State == ControlState.Pressed ? Palette.Dark(0.3f) : Palette.Light(hovered ? 0.085f : 0.045f));
        // Being chosen outranks hovering, so a chosen field keeps its strong edge under the
        // pointer.
        var edge = face.On ? Palette.LightGold.Faded(0.85f) : hovered ? Palette.LightGold.Faded(0.5f) : Palette.Light(0.1f);
        canvas.Edge(area, corner, face.On ? 1.8f : 1.1f, edge);
    }

    /// <summary>Lightens or darkens one row, round only where its group is round.</summary>
    static void Highlight(SKCanvas canvas, SKRect area, float corner, in ControlFace face)
    {
        if (face.State is not (ControlState.Hovered or ControlState.Pressed)) return;
        // The shape reaches one corner beyond each side that has a neighbour, and the clip cuts
        // that off, leaving a straight end. A middle row from 100 to 160 with a corner of 24 is
        // drawn from 76 to 184, and its round parts vanish.
        var shape = new SKRect(area.Left, area.Top - (face.First ? 0 : corner), area.Right, area.Bottom + (face.Last ? 0 : corner));
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Body(shape, corner, face.State == ControlState.Hovered ? Palette.Light(0.07f) : Palette.Dark(0.3f));
        canvas.Restore();
    }
}
