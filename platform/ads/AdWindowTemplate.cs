/*
 * Builds the object tree that AdWindow fills and drives. The two are tied by name: AdWindow looks
 * up AdProgress, AdStatus, AdTitle and the others and uses the results without a null check, so a
 * part renamed or removed here must be changed there too. Build puts a dark pane behind the card,
 * the time block, the mark and the close button. Card and time block each have one placement for
 * wide windows and one for tall ones.
 */
using Engine;

namespace Platform;

/// <summary>A card with a picture and a few words, and below it the time that the ad still takes.</summary>
static class AdWindowTemplate
{
    const float Height = 1130;

    public static SceneObject Build(Style style, string origin) => Flat.New("Ad").Filling().With(
        Flat.New("Dark", new GlassPane { Darkness = 0.62f }).Filling(),
        Flat.New("Middle", new Zoomed { LeastHeight = Height }).Filling().With(
            Card(style).InWide(Flat.Middle, 0, 80, 1080, 600).InTall(Flat.Middle, 0, 80, 616, 780),
            Time(style).InWide(Flat.Middle, 0, -350, 520, 190).InTall(Flat.Middle, 0, -450, 520, 190),
            Mark(style, origin).At(Flat.TopLeft, style.Margin, -22, 500, style.IconButtonSize),
            style.IconButton("AdClose", "close").At(Flat.TopRight, -style.Margin, -22, style.IconButtonSize, style.IconButtonSize)));

    /// <summary>
    /// AdShelf passes an empty origin unless the ad is for testers, so players see only the tag.
    /// </summary>
    static SceneObject Mark(Style style, string origin) =>
        Flat.Row(style.Gap, style.PopularTag("Text/Ad_Tag", "video"), style.Small.Label(origin, flow: TextFlow.Label));

    static SceneObject Card(Style style)
    {
        var words = Flat.Column(style.Gap, Words("AdTitle", style.Title), style.Rule(), Words("AdText", style.Quiet));
        words.Get<VerticalLayout>()!.Alignment = Flat.Middle;
        return Controls.New("Card", style.Looks.Sheet).With(
            Controls.New("AdPicture", style.Looks.Well).InWide(Flat.Left, 20, 0, 560, 560).InTall(Flat.Top, 0, -20, 576, 440),
            words.InWide(Flat.Right, -36, 10, 428, 420).InTall(Flat.Bottom, 0, 14, 552, 296),
            style.IconButton("AdNext", "next").InWide(Flat.BottomRight, -20, 20, 60, 60).InTall(Flat.TopRight, -34, -386, 60, 60));
    }

    /// <summary>
    /// AdWarning and AdContinue overlap, which works because AdWindow has at most one of them
    /// active: End hides the warning before it shows the button.
    /// </summary>
    static SceneObject Time(Style style) => Flat.New("Time").With(
        Words("AdStatus", style.Heading).At(Flat.Top, 0, 0, 520, 44),
        style.Progress("AdProgress").At(Flat.Top, 0, -58, 400, style.ProgressHeight),
        Words("AdWarning", style.Quiet, "Text/Ad_LeaveEarly").At(Flat.Top, 0, -84, 600, 72),
        style.PrimaryButton("AdContinue", "Text/Ad_Continue").At(Flat.Top, 0, -94, 400, style.ButtonHeight));

    /// <summary>
    /// Parts left without text here are written by AdWindow.
    /// </summary>
    static SceneObject Words(string name, TextRole role, string text = "")
    {
        var words = role.Label(text, TextAlign.Middle);
        words.Name = name;
        return words;
    }
}
