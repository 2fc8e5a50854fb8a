/*
 * Paints a button's plate from a Face, the one value that holds its words, icon and state. The
 * setters pass a changed copy to Show, which makes a new drawing only when the copy differs. That
 * drawing paints the body first and the signs over it.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The look of a button on a page: a plate of gold or of thick paper, with words, an icon, or both.</summary>
public sealed class PagePlate : PageMark, IShowsText
{
    const float Sinks = 0.4f;

    readonly TextFormat format;
    readonly bool gold;
    /// <summary>
    /// As long as the setters bring nothing else, Show sees no difference and the empty drawing
    /// given to the base class stays.
    /// </summary>
    Face face = new("", null, SelectionState.Normal);

    internal PagePlate(TextFormat format, Vector2 size, bool gold)
        : base(size, static _ => { })
    {
        this.format = format;
        this.gold = gold;
    }

    public string Text
    {
        get => face.Text;
        set => Show(face with { Text = value });
    }

    public string? Icon
    {
        get => face.Icon;
        set => Show(face with { Icon = value });
    }

    public SelectionState State
    {
        get => face.State;
        // States other than these two become Normal, so a change among them repaints nothing.
        set => Show(face with { State = value is SelectionState.Highlighted or SelectionState.Pressed ? value : SelectionState.Normal });
    }

    void Show(Face next)
    {
        if (next != face) Redraw(Painter(face = next, Game.Style.Fonts));
    }

    /// <summary>
    /// Face and fonts come in as arguments, so a drawing that is painted later still shows the face
    /// it was made for.
    /// </summary>
    Action<SKCanvas> Painter(Face shown, FontLibrary fonts) => canvas =>
    {
        PaintBody(canvas, shown.State);
        PaintSigns(canvas, shown, fonts);
    };

    void PaintBody(SKCanvas canvas, SelectionState state)
    {
        var area = new SKRect(-Size.X / 2, -Size.Y / 2, Size.X / 2, Size.Y / 2);
        var corner = Size.Y * 0.3f;
        // A pressed plate has no shadow. The shift is not undone after the body, so the words and
        // icon sink with it.
        if (state == SelectionState.Pressed) canvas.Translate(0, Sinks);
        else PagePrints.Raised(canvas, area, corner, gold ? 1.3f : 0.9f);

        if (gold) canvas.Body(area, corner, VectorArt.Hex(0xF2D591), VectorArt.Hex(0xDCB260), VectorArt.Hex(0xC4933F));
        else canvas.Body(area, corner, VectorArt.Hex(0xFFFDF6), VectorArt.Hex(0xF4EBD6));

        if (state != SelectionState.Normal) canvas.Edge(area, corner, 0.9f, VectorArt.Hex(gold ? 0xFFF3CFu : 0xD9A441u), VectorArt.Hex(0xB9832B));
        else if (gold) canvas.Edge(area, corner, 0.45f, VectorArt.Hex(0xFFF3CF, 235), VectorArt.Hex(0x8A5F1E, 190));
        else canvas.Edge(area, corner, 0.38f, VectorArt.Hex(0xB08F55), VectorArt.Hex(0xB08F55));
    }

    void PaintSigns(SKCanvas canvas, Face shown, FontLibrary fonts)
    {
        if (shown.Text == "")
        {
            if (shown.Icon != null) canvas.Icon(shown.Icon, 0, 0, Size.Y * 0.56f, format.Role.Color, 2.5f);
            return;
        }

        var icon = format.Role.Size * 0.95f;
        var beside = shown.Icon == null ? 0 : icon * 1.4f;
        var width = Size.X - beside - (Size.Y * 0.4f);
        var layout = new RichText(fonts, shown.Text, format).Layout(width, Size.Y);
        // Icon and words are centred as one group. At size 10 the icon is 9.5 and takes 13.3 with
        // its gap; with words of 30 the group is 43.3 wide, so the icon's middle lies at -16.9 and
        // its left edge at -21.65.
        if (shown.Icon != null) canvas.Icon(shown.Icon, (icon - layout.Size.X - beside) / 2, 0, icon, format.Role.Color, 2);
        canvas.Translate((beside - width) / 2, (-Size.Y / 2) - 0.3f);
        layout.Draw(canvas);
    }

    readonly record struct Face(string Text, string? Icon, SelectionState State);
}
