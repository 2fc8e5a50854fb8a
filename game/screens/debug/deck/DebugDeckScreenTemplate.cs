/*
 * Builds the popup around one DebugDeckScreen: a label for the cards, the rank keys, the mercy
 * switch and the commands. The label and the switch are made first because the screen requires
 * them, and the keys after it because their clicks call it. The screen ends up on the root object,
 * with the sheet below it.
 */
using Engine;

namespace Blackjack;

/// <summary>The cards so far, a key for every rank below them, and what can be done with the deal.</summary>
static class DebugDeckScreenTemplate
{
    const float Width = 860;
    const float CardsHeight = 170;
    const float KeyHeight = 72;
    const float Inset = 24;
    /// <summary>
    /// Thirteen ranks and the random key make fourteen, which fills two rows.
    /// </summary>
    const int KeysInARow = 7;

    public static SceneObject Build(Style style)
    {
        // It shrinks instead of growing, so that the keys stay below the pointer.
        var cards = new Label(new TextFormat(style.Number) { Place = TextPlace.Middle, SmallestSize = style.Small.Size / 2 });
        var mercy = style.SwitchRow("ForceDisableMercy", "shield", "Force Disable Mercy");
        var screen = new DebugDeckScreen { Transparent = true, deckLabel = cards, forceDisableToggle = mercy.Get<Toggle>()! };
        // The query is lazy and builds its keys while Chunk runs through it. Going through it a
        // second time would create a second set.
        var keys = Enum.GetValues<Rank>()
            .Select(rank => Key(rank.ToString(), rank.GetOneLetterShortName(), () => screen.OnClickCard((int)rank)))
            .Append(Key("RandomRank", "?", () => screen.OnClickCard(DebugDeckScreen.AnyRank)));
        var sheet = style.Sheet(Width, "Next Cards", DebugRowTemplate.Column(
            style.Gap * 1.5f,
            Controls.New("Deal", style.Looks.Well).Sized(0, CardsHeight).With(Flat.New("Cards", cards).Filling(left: Inset, right: Inset)),
            Flat.Column(style.Gap / 2, [.. keys.Chunk(KeysInARow).Select(SideBySide)]),
            style.Rows(mercy),
            Flat.Column(
                style.Gap,
                SideBySide([
                    Key("ClearCards", "Clear", screen.OnClickClear),
                    Key("SaveState", "Save", screen.SaveState),
                    Key("States", "States", screen.OpenStatesScreen)]),
                style.PrimaryButton("Apply", "Apply").OnClick(screen.OnClickApply))));
        // The sheet comes with its own close button, which has to be found by name to be
        // connected.
        sheet.Find("Close")!.OnClick(screen.Close);
        return Flat.New("DebugDeck", screen).Filling().With(sheet).MovingAsPopup(style);

        SceneObject Key(string name, string text, Action click) => style.QuietButton(name, text).Sized(1, KeyHeight).OnClick(click);

        // The row stretches its buttons across the sheet, whatever their number, so Key can ask
        // for a width of just 1 and three commands come out wider than seven keys.
        SceneObject SideBySide(SceneObject[] buttons)
        {
            var row = Flat.Row(style.Gap / 2, buttons);
            row.Get<HorizontalLayout>()!.ExpandsWidth = true;
            return row;
        }
    }
}
