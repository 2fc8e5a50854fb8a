/*
 * Builds the popup for any DebugBaseScreen: a sheet holds one column of rows, a new TScreen gets
 * the row list and the title label, and the sheet's close button calls that screen. The title
 * starts empty, because the screen writes it while loading.
 */
using Engine;

namespace Blackjack;

/// <summary>A sheet with one column of rows.</summary>
static class DebugBaseScreenTemplate
{
    /// <summary>It takes all the room that the margins leave.</summary>
    const float Width = 10_000;

    public static SceneObject Build<TScreen>(Style style)
        where TScreen : DebugBaseScreen, new()
    {
        var rows = DebugRowTemplate.Column(style.Gap * 0.75f);
        var sheet = style.Sheet(Width, "", rows);
        var middle = sheet.Find("Middle")!;
        // In portrait the list spans 5% to 95% of the height.
        var margins = new RectTransformOrientationAnchorSetter(middle) { portraitAnchorMin = new(0, 0.05f), portraitAnchorMax = new(1, 0.95f) };
        sheet.Add(Flat.New("Margins", margins).Filling().With(middle));
        var screen = new TScreen
        {
            Transparent = true,
            debugOptions = DebugRowTemplate.List(style, rows),
            title = sheet.Find("Title")!.Get<Label>()!,
        };
        sheet.Find("Close")!.OnClick(screen.Close);
        return Flat.New(typeof(TScreen).Name, screen).Filling().With(sheet).MovingAsPopup(style);
    }
}
