/*
 * Supplies simple looks that are painted from the colours, letters and corner rule of one style.
 * Each look pairs a paint method with, for those that size themselves by their words, the shared
 * width method. The painters lay down their shapes first and the label last, so that words stay on
 * top. They read the style while painting, so a colour changed later shows at the next paint
 * without a new look.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Readable controls without any art, for a game that brings none of its own.</summary>
public sealed class PlainControls(Style style)
{
    public ControlLook Ground => new(PaintGround);

    public ControlLook Boxed => new(PaintBox, Width);

    public ControlLook Accented => new(PaintAccent, Width);

    public ControlLook Bare => new(PaintWords, Width);

    public ControlLook Filled => new(PaintFilled);

    public ControlLook Line => new(PaintLine);

    public ControlLook Nothing => new(PaintNothing);

    void PaintGround(SKCanvas canvas, SKRect area, in ControlFace face) => Box(canvas, area, style.Surface);

    void PaintBox(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        // The state goes before On: a chosen control that is hovered gets 0.25, not 0.3. Normal
        // and Typing fall through to the last case.
        var ground = face.State switch
        {
            ControlState.Hovered => 0.25f,
            ControlState.Pressed => 0.05f,
            ControlState.Disabled => 0.07f,
            _ => face.On ? 0.3f : 0.14f,
        };
        Box(canvas, area, Color.White.Faded(ground));
        if (face.State == ControlState.Typing) Frame(canvas, area, style.Text);
        Label(canvas, area, face, face.State == ControlState.Disabled ? style.QuietText : style.Text);
    }

    void PaintAccent(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        Box(canvas, area, face.State is ControlState.Disabled or ControlState.Pressed ? style.Accent.Faded(0.5f) : style.Accent);
        Label(canvas, area, face, style.TextOnAccent);
    }

    void PaintWords(SKCanvas canvas, SKRect area, in ControlFace face) => Label(canvas, area, face, style.Text);

    void PaintFilled(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        Box(canvas, area, Color.White.Faded(0.14f));
        // On fills the whole bar whatever Value says; otherwise a Value of 1.4 counts as 1.
        var filled = face.On ? 1 : Math.Clamp(face.Value, 0, 1);
        Box(canvas, new(area.Left, area.Top, area.Left + (area.Width * filled), area.Bottom), style.Good);
        Label(canvas, area, face, style.Text);
    }

    void PaintLine(SKCanvas canvas, SKRect area, in ControlFace face) =>
        Box(canvas, new(area.Left, area.MidY - 1, area.Right, area.MidY + 1), style.Accent);

    void PaintNothing(SKCanvas canvas, SKRect area, in ControlFace face)
    {
    }

    /// <summary>
    /// Adds half the height as room on each side of the centred words. It must use the same words
    /// and format as Label, or the text would not fit the width found here.
    /// </summary>
    float Width(float height, in ControlFace face) =>
        new RichText(style.Fonts, WordsOf(face), FormatOf(face, height)).Layout().Size.X + height;

    void Label(SKCanvas canvas, SKRect area, in ControlFace face, Color color)
    {
        // The layout is drawn from the origin, so the canvas is moved to the area and put back
        // afterwards.
        var format = FormatOf(face, area.Height) with { Color = color };
        canvas.Save();
        canvas.Translate(area.Left, area.Top);
        new RichText(style.Fonts, WordsOf(face), format).Layout(area.Width, area.Height).Draw(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// With a button size of 34, a height of 84 gives letters of 33.6 and a height of 100 gives 34.
    /// A TextSize above 0 replaces this without a limit.
    /// </summary>
    TextFormat FormatOf(in ControlFace face, float height) => new(style.Button)
    {
        Size = face.TextSizeOr(Math.Min(style.Button.Size, height * 0.4f)),
        Align = TextAlign.Middle,
        Place = TextPlace.Middle,
        Flow = TextFlow.Label,
    };

    /// <summary>
    /// The icon's name stands in only when Text is null; an empty Text keeps it away. A null Detail
    /// adds no spaces.
    /// </summary>
    static string WordsOf(in ControlFace face) => string.Join("  ", new[] { face.Text ?? face.Icon, face.Detail }.OfType<string>());

    void Box(SKCanvas canvas, SKRect area, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawRoundRect(area, style.Corner(area.Height), style.Corner(area.Height), paint);
    }

    void Frame(SKCanvas canvas, SKRect area, Color color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color, IsStroke = true, StrokeWidth = 2 };
        canvas.DrawRoundRect(area, style.Corner(area.Height), style.Corner(area.Height), paint);
    }
}
