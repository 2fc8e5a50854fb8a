/*
 * Turns strings into laid-out text and draws it in an area. Width, Write and Shadowed all build
 * their text through Set, so what is measured matches what is drawn for the same role, size and
 * verbatim flag. Shining goes its own way with the display face and a gradient. Layouts count from
 * their own corner, so each painter first moves the canvas to the top left of the area.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Writes on controls: words in the serif, numbers in the sans.</summary>
sealed class Lettering(Style style)
{
    // Words are lifted a little, because their descenders make them look too low.
    const float Lift = 1;

    public TextRole Words => style.Body;

    public TextRole Numbers => style.Number;

    public TextRole StrongNumbers => style.Level;

    /// <summary>
    /// Laid out without limits, so this is the natural width; Write may return less when it has to
    /// shrink.
    /// </summary>
    public float Width(string text, TextRole role, float size, bool verbatim = false) =>
        Set(text, role, size, TextAlign.Left, null, verbatim).Layout().Size.X;

    /// <summary>Writes a text in the middle of the area's height and returns its width. A long text shrinks to fit.</summary>
    public float Write(
        SKCanvas canvas,
        string? text,
        SKRect area,
        TextRole role,
        float size,
        SKColor color,
        TextAlign align = TextAlign.Left,
        bool verbatim = false)
    {
        // Callers may pass an optional text as it is: null or empty paints nothing and takes no
        // width.
        if (string.IsNullOrEmpty(text)) return 0;
        // Insets can use up a narrow area: 40 less 24 on both sides is -8, which becomes 1 here.
        var layout = Set(text, role, size, align, color, verbatim).Layout(Math.Max(1, area.Width), area.Height);
        canvas.Save();
        // Every role other than the two for numbers is lifted, including one that a caller brings
        // along.
        canvas.Translate(area.Left, area.Top - (role == Numbers || role == StrongNumbers ? 0 : Lift));
        layout.Draw(canvas);
        canvas.Restore();
        return layout.Size.X;
    }

    /// <summary>Words with a shadow, for the cloth, where they have no background.</summary>
    public void Shadowed(SKCanvas canvas, string? text, SKRect area, float size, SKColor color)
    {
        if (string.IsNullOrEmpty(text)) return;
        var layout = Set(text, Words, size, TextAlign.Middle, color, verbatim: false).Layout(area.Width, area.Height);
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        // Shadow before letters, or it would cover them. Size 50 gives a blur of 4 and a drop of
        // 2.
        Soft(canvas, layout, Palette.Dark(0.78f), size * 0.08f, size * 0.04f);
        layout.Draw(canvas);
        canvas.Restore();
    }

    /// <summary>Large letters of polished gold.</summary>
    public void Shining(SKCanvas canvas, string text, SKRect area, float size, float depth)
    {
        var format = new TextFormat(style.Display)
        {
            Size = size,
            Align = TextAlign.Middle,
            Place = TextPlace.Middle,
            Flow = TextFlow.Label,
            Tracking = 0.01f,
        };
        var layout = new RichText(style.Fonts, text, format).Layout(area.Width, area.Height);
        // The layout may have shrunk the letters, and glow, shadow and gradient must follow the
        // painted size: 100 at a scale of 0.5 glows with a blur of 10, not 20.
        size *= layout.Scale;
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        Soft(canvas, layout, Palette.Gold.Faded(0.35f), size * 0.2f, 0);
        // Depth is the opacity of the shadow; 0 leaves it out.
        if (depth > 0) Soft(canvas, layout, Palette.Dark(depth), size * 0.05f, size * 0.035f);

        // One gradient runs from the top of the first line to just below the last baseline, so
        // several lines share a single polish instead of repeating it.
        var foot = layout.Baseline(layout.Lines - 1);
        using var shader = Surfaces.Down(layout.Baseline(0) - (size * 0.75f), foot + (size * 0.1f), Palette.Shining);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        layout.Draw(canvas, paint);
        canvas.Restore();
    }

    /// <summary>
    /// Draws the whole layout once in a single blurred colour, moved down by the given distance. It
    /// has to come before the sharp letters.
    /// </summary>
    static void Soft(SKCanvas canvas, TextLayout layout, SKColor color, float blur, float down)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, Color = color, MaskFilter = soft };
        canvas.Save();
        canvas.Translate(0, down);
        layout.Draw(canvas, paint);
        canvas.Restore();
    }

    /// <summary>
    /// Size and colour given here replace those of the role. Width passes no colour, as it only
    /// measures.
    /// </summary>
    RichText Set(string text, TextRole role, float size, TextAlign align, SKColor? color, bool verbatim) => new(style.Fonts, text, new(role)
    {
        Size = size,
        Color = color is { } given ? new Color(given.Red, given.Green, given.Blue, given.Alpha) : null,
        Align = align,
        Place = TextPlace.Middle,
        Flow = TextFlow.Label,
        Leading = 1.15f,
        Verbatim = verbatim,
    });
}
