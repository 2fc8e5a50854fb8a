using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Engine;

/// <summary>Shows a text with tags in its rectangle. Touches go through it unless it is told to take them, as one with links must.</summary>
public sealed class Label : Graphic, ISized, IShowsText
{
    string text;
    TextFormat format;
    [StartsFresh]
    PaintedText? painted;
    PaintedSize size;

    float naturalWidth = -1;
    float measuredWidth = -1;
    float measuredHeight;

    public Label(TextRole role, string text = "")
        : this(new TextFormat(role), text)
    {
    }

    public Label(in TextFormat format, string text = "")
    {
        this.format = format;
        this.text = text;
        Touchable = false;
    }

    [AllowNull]
    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;
            text = value ?? "";
            Changed();
        }
    }

    public TextFormat Format
    {
        get => format;
        set
        {
            if (format == value) return;
            format = value;
            Changed();
        }
    }

    /// <summary>The width of the text on a single line.</summary>
    public float PreferredWidth => naturalWidth >= 0 ? naturalWidth : naturalWidth = Painted.Measure().X;

    /// <summary>The height of the text in the present width.</summary>
    public float PreferredHeight
    {
        get
        {
            var width = Place.Size.X;
            if (width == measuredWidth) return measuredHeight;
            measuredWidth = width;
            return measuredHeight = Painted.Measure(width).Y;
        }
    }

    // Letters are cut where the pixels end, so a box of exactly their width would shrink them.
    Room ISized.Width => new(0, MathF.Ceiling(PreferredWidth), 0);

    Room ISized.Height => new(format.SmallestSize > 0 ? 0 : PreferredHeight, PreferredHeight, 0);

    /// <summary>A text that runs on may be far wider than its rectangle.</summary>
    protected internal override float Reach => Math.Max(0, PreferredWidth - Place.Size.X) + format.FullSize;

    PaintedText Painted
    {
        get
        {
            if (painted != null) return painted;
            painted = new(Game.Style.Fonts, Object.Name, format.Role);
            painted.Set(text, format);
            return painted;
        }
    }

    /// <summary>The id of the link below a window pixel, or null.</summary>
    public string? LinkAt(Vector2 pixel)
    {
        var area = Place.Rect;
        var point = Place.FromWindow(pixel);
        return Painted.LinkAt(area.Width, area.Height, point.X - area.X, area.Top - point.Y);
    }

    protected internal override void Draw(FlatDrawing drawing)
    {
        if (text == "") return;
        var area = Place.Rect;
        var unit = size.Next(drawing);
        var texture = Painted.Show(area.Width, area.Height, unit);
        drawing.AddPainted(texture, unit, area, Painted.Left, Painted.Top, drawing.Start.Tint);
    }

    void Changed()
    {
        naturalWidth = -1;
        measuredWidth = -1;
        painted?.Set(text, format);
    }
}
