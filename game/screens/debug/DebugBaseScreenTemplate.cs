using Engine;

namespace Blackjack;

/// <summary>A sheet with one column of rows.</summary>
static class DebugBaseScreenTemplate
{
    const float Width = 1100;

    public static SceneObject Build<TScreen>(Style style)
        where TScreen : DebugBaseScreen, new()
    {
        var rows = DebugRowTemplate.Column(style.Gap * 0.75f);
        var sheet = style.Sheet(Width, "", rows);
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
