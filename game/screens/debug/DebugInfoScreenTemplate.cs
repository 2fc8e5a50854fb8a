/*
 * Builds the developers' panel as a popup and hands its parts to a new DebugInfoScreen, which
 * fills the two lists and the mode label in its Refresh. The counter fields belong to no list:
 * they are made once here and call the screen directly.
 */
using Engine;

namespace Blackjack;

/// <summary>One long sheet: the ids, the cheats, and the counters of the start-up popups at the end.</summary>
static class DebugInfoScreenTemplate
{
    const float Width = 1300;

    public static SceneObject Build(Style style)
    {
        var ids = DebugRowTemplate.Folded(style, "Identifiers");
        var rows = DebugRowTemplate.Folded(style, "Cheats");
        var counters = DebugRowTemplate.Folded(style, "Counters");
        var mode = style.Heading.Label("", TextAlign.Middle);
        // The screen hides this column as a whole outside debug mode, so the counters go with the
        // cheats, while the ids and the mode label stay visible.
        var cheats = Flat.Column(style.Gap, rows, style.Heading.Label("Start-up Popups", TextAlign.Middle), counters);
        var sheet = style.Sheet(Width, "Debug Info", DebugRowTemplate.Column(style.Gap, ids, mode, cheats));
        var screen = new DebugInfoScreen
        {
            Transparent = true,
            scrollRect = sheet.Find("Content")!.Get<ScrollView>()!,
            listView = DebugRowTemplate.List(style, ids),
            cheatsListView = DebugRowTemplate.List(style, rows),
            cheatsLabel = mode.Get<Label>()!,
            cheats = cheats,
        };
        // Added only now because the fields need the screen's methods, and the screen in turn
        // needs the column they stand in.
        counters.With(
            DebugRowTemplate.Field(style, "AppStartCount", "App Start Count", screen.OnEditAppStartCountInputField),
            DebugRowTemplate.Field(style, "IdfaAppStartCount", "IDFA App Start Count", screen.OnEditIdfaAppStartCountInputField),
            DebugRowTemplate.Field(style, "GameStartCount", "Game Start Count", screen.OnEditGameStartCountInputField));
        sheet.Find("Close")!.OnClick(screen.Close);
        return Flat.New("DebugInfo", screen).Filling().With(sheet).MovingAsPopup(style);
    }
}
