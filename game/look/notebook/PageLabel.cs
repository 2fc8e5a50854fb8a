/*
 * Shows one text as a page mark: printed, pencilled or stamped. Setting the text or colour hands
 * the base class a new drawing, which calls Paint when the picture is made. Write appends letters,
 * then unveils the stretch they take up, with a sound for each letter.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Words on a page. They shrink before they leave their room.</summary>
public sealed class PageLabel : PageMark, IShowsText
{
    const float LetterTime = 0.05f;

    /// <summary>Handwriting is squeezed to this fraction of its width before it is made smaller.</summary>
    const float Narrowest = 0.7f;

    /// <summary>Handwriting leans out of its room.</summary>
    const float Margin = 3;

    readonly Vector2 room;
    readonly Means means;
    TextFormat format;
    string text = "";

    internal PageLabel(TextFormat format, Vector2 room, Means means = Means.Print)
        : base(room + new Vector2(2 * Margin), static _ => { })
    {
        this.format = format;
        this.room = room;
        this.means = means;
    }

    internal enum Means
    {
        Print,
        Pencil,
        Stamp,
    }

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value;
            Redraw();
        }
    }

    public Color Color
    {
        get => format.Color ?? format.Role.Color;
        set
        {
            format = format with { Color = value };
            Redraw();
        }
    }

    /// <summary>Adds letters one after the other, and returns how many seconds that takes.</summary>
    public float Write(string more, Action heard)
    {
        // Measured before the append, because the new stretch starts where the old words end.
        var before = WidthOf(text);
        Text += more;
        var width = WidthOf(text);
        var left = Margin + (format.Align == TextAlign.Left ? 0 : (room.X - width) / 2);
        Unveil((left + before) / Size.X, (left + width) / Size.X, more.Length * LetterTime, more.Length, heard, after: 0);
        return more.Length * LetterTime;
    }

    float WidthOf(string words) => MathF.Min(room.X, new RichText(Game.Style.Fonts, words, format).Layout().Size.X);

    void Redraw()
    {
        // The drawing captures copies, so it still paints the same words if the fields change
        // before the picture is made.
        var (fonts, words, set) = (Game.Style.Fonts, text, format);
        Redraw(canvas => Paint(canvas, new(fonts, words, set), set));
    }

    void Paint(SKCanvas canvas, RichText words, TextFormat set)
    {
        var colour = set.Color ?? set.Role.Color;
        // The stamp's frame adds 1.4 sizes to the words and its line another 0.1, which uses up
        // the 1.5 kept back here.
        var box = means == Means.Stamp ? room with { X = room.X - (set.Role.Size * 1.5f) } : room;
        if (set.Flow == TextFlow.Line && words.Layout().Size.X is var natural && natural > box.X)
        {
            var squeezed = box.X / natural;
            // In a room 40 wide, words of 50 are squeezed to 0.8 and keep their height; words of
            // 80 get 0.5 across and 0.5 / 0.7 = 0.71 down.
            canvas.Scale(squeezed, MathF.Min(1, squeezed / Narrowest));
            // The layout gets the natural width, which the scale above brings back to the room.
            box.X = natural;
        }

        var layout = words.Layout(box.X, box.Y);
        if (means == Means.Stamp) PencilMarks.StampFrame(canvas, layout.Size.X, set.Role.Size * layout.Scale, colour);
        canvas.Translate(-box.X / 2, -box.Y / 2);
        if (means == Means.Print)
        {
            layout.Draw(canvas);
            return;
        }
        using var lead = PencilMarks.Lead(colour);
        layout.Draw(canvas, lead);
    }
}
