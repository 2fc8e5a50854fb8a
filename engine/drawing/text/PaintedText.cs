using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// A text on the flat display and its picture, which is painted again only when it looks different. Measuring needs no
/// window, and costs nothing while the text stays as it is.
/// </summary>
public sealed class PaintedText(FontLibrary fonts, string name, TextRole role, TextureUse use = TextureUse.Display)
{
    // In pixels. A text may come from a server; what lies beyond these is cut off, as no graphics card would take it.
    const int WidestPicture = 8192;
    const int HighestPicture = 16_384;

    string text = "";
    TextFormat format = new(role);
    RichText? rich;
    TextLayout? shown;
    float scale;

    /// <summary>Null before the first <see cref="Show"/>.</summary>
    public Texture? Texture { get; private set; }

    /// <summary>Where the picture's left edge stands, in pixels from that of the text's box.</summary>
    public int Left { get; private set; }

    /// <summary>Where the picture's upper edge stands, in pixels below that of the text's box.</summary>
    public int Top { get; private set; }

    public void Set(string newText, in TextFormat newFormat)
    {
        if (newText == text && newFormat == format) return;
        text = newText;
        format = newFormat;
        rich = null;
    }

    /// <summary>The room that the text takes in a box of this size, in design units.</summary>
    public Vector2 Measure(float width = float.PositiveInfinity, float height = float.PositiveInfinity) => Layout(width, height).Size;

    public TextLayout Layout(float width, float height) => (rich ??= new(fonts, text, format)).Layout(width, height);

    /// <summary>The id of the link at a place in the box, counted in design units from its upper left corner.</summary>
    public string? LinkAt(float width, float height, float x, float y) => Layout(width, height).LinkAt(x, y);

    /// <summary>Brings the picture up to date for a box of this size in design units.</summary>
    public Texture Show(float width, float height, float pixelsPerUnit)
    {
        var layout = Layout(width, height);
        if (Texture is not null && ReferenceEquals(layout, shown) && pixelsPerUnit == scale) return Texture;
        (shown, scale) = (layout, pixelsPerUnit);
        return Changed(layout, pixelsPerUnit);
    }

    Texture Changed(TextLayout layout, float unit)
    {
        var ink = layout.Ink;
        var left = (int)MathF.Floor(ink.Left * unit);
        var top = (int)MathF.Floor(ink.Top * unit);
        var width = Math.Min((int)MathF.Ceiling(ink.Right * unit) - left, WidestPicture);
        var height = Math.Min((int)MathF.Ceiling(ink.Bottom * unit) - top, HighestPicture);
        void Paint(SKCanvas canvas)
        {
            canvas.Translate(-left, -top);
            canvas.Scale(unit);
            layout.Draw(canvas);
        }

        (Left, Top) = (left, top);
        if (Texture is null) Texture = new(name, width, height, Paint, use);
        else Texture.Repaint(width, height, Paint);
        return Texture;
    }
}
