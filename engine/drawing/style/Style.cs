namespace Engine;

/// <summary>
/// How everything flat looks: letters, colours, sizes, motions and one look for each kind of control. The plain values
/// here make any screen readable; a game fills in its own at its start.
/// </summary>
public sealed partial class Style
{
    public Style(FontLibrary fonts)
    {
        Fonts = fonts;
        var letters = new FontFamily(fonts.Any);
        Button = new(letters, 34, Text);
        Title = new(letters, 44, Text);
        PopupTitle = new(letters, 40, Text);
        Heading = new(letters, 30, Text);
        Body = new(letters, 26, Text);
        Quiet = new(letters, 25, QuietText);
        Small = new(letters, 21, QuietText);
        Number = new(letters, 27, Text);
        Level = new(letters, 19, Text);
        Display = new(letters, 76, Text);
        Looks = new(new(this));
    }

    public FontLibrary Fonts { get; }

    public ControlLooks Looks { get; }

    public ControlKit Kit { get; set; } = new();

    /// <summary>The factor by which sizes for a wide window are enlarged in a tall one.</summary>
    public float TallZoom { get; set; } = 1.35f;
}
