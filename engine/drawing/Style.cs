namespace Engine;

/// <summary>
/// How everything flat looks: letters, colours, sizes, motions and one painter for each kind of control. The plain values
/// here make any screen readable; a game fills in its own at its start.
/// </summary>
public sealed partial class Style
{
    /// <summary>Room around every painted control for its shadow and glow, in design units.</summary>
    public const float Bleed = 48;

    /// <summary>The same around large surfaces, which throw a longer shadow.</summary>
    public const float LargeBleed = 100;

    public Style(FontLibrary fonts)
    {
        Fonts = fonts;
        var letters = new FontFamily(fonts.Any);
        Button = new(letters, 34, Text);
        Prompt = new(letters, 54, Text);
        Title = new(letters, 44, Text);
        Heading = new(letters, 30, Text);
        Body = new(letters, 26, Text);
        Quiet = new(letters, 25, QuietText);
        Small = new(letters, 21, QuietText);
        Number = new(letters, 27, Text);
        Level = new(letters, 19, Text);
        Display = new(letters, 76, Text);
        UsePlainControls();
    }

    public FontLibrary Fonts { get; }

    /// <summary>How much larger everything that is measured for a wide window stands in a tall one.</summary>
    public float TallZoom { get; set; } = 1.35f;

    public float Zoom(bool wide) => wide ? 1 : TallZoom;

    /// <summary>Room to keep around a painted control of this height.</summary>
    public static float BleedOf(float height) => height > 300 ? LargeBleed : Bleed;
}
