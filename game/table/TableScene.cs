/*
 * Puts together the objects of a playable scene: table, chip tray and banners. The table comes
 * first, because its places go to the controller and its camera stand to the tray. One
 * HintController is both added to the table and handed to the controller.
 */
using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>A room with its table, everything on it, and the rules of who plays there.</summary>
static class TableScene
{
    public static IEnumerable<SceneObject> Build(Style style, TableRoom room)
    {
        var art = new TableArt(style.Fonts, room);
        var pieces = new TablePieces(art);
        var table = TableTemplate.Build(art, pieces, out var places);
        var hints = new HintController();
        table.Add(hints);
        table.Add(new RateUsController());
        table.Add(new BlackjackTableController(places, pieces, hints));
        var mode = new RegularGameMode();
        table.Add(mode);
        table.Add(new ComingCards(mode, art.Cards));
        table.Add(new DebugController());
        var config = BlackjackConfig.TableConfigs?.FirstOrDefault(config => config.EnvironmentId == room.Name);
        // Without a config for this room the chips are arranged from 0.
        var chips = pieces.Chips.ArrangedFrom(config?.MinDenomination ?? 0);
        var tray = ChipTrayTemplate.Build(style, chips, room.Light, table.Find("TableCamera")!.Get<CameraStand>()!);
        return [table, tray, TableBannersTemplate.Build(style)];
    }
}
