/*
 * Lists ready-made and saved deals as rows of buttons, and starts the chosen one by putting its
 * cards into the shoe and going back to the root screen. The saved deals belong to
 * DebugStatesSaver, which this screen reads again whenever it builds its rows. Whatever changes
 * them must therefore be followed by a refresh. New deals come from the composer screen or from
 * the clipboard.
 */
using System.Globalization;
using Engine;
using KestRune.UI;
using KestRune.UI.DebugElements;
using Newtonsoft.Json;
using static Rank;

namespace Blackjack;

/// <summary>Decides the next round with one click: a ready-made deal, a win with a certain total, or a deal that was saved before.</summary>
public sealed class DebugDeckStatesScreen : DebugBaseScreen
{
    /// <summary>The player's two cards for each total, with the ace as 1.</summary>
    readonly SortedDictionary<int, (Rank First, Rank Second)> targetPairs = new()
    {
        [2] = (Ace, Ace),
        [3] = (Ace, Two),
        [4] = (Two, Two),
        [5] = (Two, Three),
        [6] = (Three, Three),
        [7] = (Four, Three),
        [8] = (Four, Four),
        [9] = (Five, Four),
        [10] = (Five, Five),
        [11] = (Six, Five),
        [12] = (Six, Six),
        [13] = (Seven, Six),
        [14] = (Seven, Seven),
        [15] = (Eight, Seven),
        [16] = (Eight, Eight),
        [17] = (Nine, Eight),
        [18] = (Nine, Nine),
        [19] = (Ten, Nine),
        [20] = (Ten, Ten),
    };

    /// <summary>
    /// Position in the saved states, or -1 while nothing is chosen. It is not reset after a
    /// deletion, so it then points at the state that moved up into the gap.
    /// </summary>
    int customIndexToDelete = -1;

    protected override string Title => "Deck Modifier";

    static DebugStatesSaver StatesSaveer => DebugStatesSaver.Instance;

    /// <summary>
    /// Asked for anew each time, because loading from text swaps the saver's list for another one
    /// and a kept reference would go stale.
    /// </summary>
    static IReadOnlyList<DebugState> DebugStates => StatesSaveer.DebugStates;

    /// <summary>
    /// The order is the player's two cards, the dealer's two, then the cards to be drawn. The names
    /// come true only if the tester draws accordingly: two Twos, seven more and a Three make 21
    /// with ten cards.
    /// </summary>
    static DebugState[] Presets =>
    [
        new("Blackjack", Jack, Ace, Jack, Jack, []),
        new("21", Jack, Jack, Jack, Jack, [Ace, Jack]),
        new("Push", Jack, Jack, Jack, Jack, [Ace, Ace]),
        new("Win with 10 cards", Two, Two, Jack, Jack, [Two, Two, Two, Two, Two, Two, Two, Three]),
        new("Split Win", Jack, Jack, Jack, Jack, [Jack, Ace, Jack, Ace, Two]),
        new("Insure Success (enable in settings!)", Ace, Ace, Ace, Jack, []),
        new("Dealer Busts", Jack, Jack, Jack, Three, [Ace, Jack]),
        new("Soft Hand", Ace, Two, Jack, Three, []),
        new("Stiff Hand", Jack, Three, Jack, Three, []),
        new("Five-card Charlie Hand", Two, Three, Jack, Three, [Ten, Four, Ace]),
    ];

    protected override List<IElementModel> GetDebugListModel() =>
    [
        DebugRow.Toggle(
            "Add Debug Deck Modifier to Game Screen", DebugInfoScreen.DebugDeckEnabled, static on => DebugInfoScreen.DebugDeckEnabled = on),
        DebugRow.Toggle(
            "Open States instead of Deck Modifier window",
            DebugInfoScreen.OverrideDebugDeckModifierScreen,
            static on => DebugInfoScreen.OverrideDebugDeckModifierScreen = on),
        DebugRow.Dropdown("Win Score:", targetPairs.Keys.Select(static total => $"{total}"), 0, (_, total) => StartStateWinWithScore(total)),
        .. Presets.Select(StateButton),
        DebugRow.Text("Custom States"),
        DebugRow.Button("Open Debug State Modifier", OpenComposer),

        // The choice outlasts a refresh, so it is shown again: nothing is deleted that the tester cannot see.
        DebugRow.Dropdown(
            "Choose to Delete Custom state",
            DebugStates.Select(static state => state.Name),
            customIndexToDelete,
            (index, _) => customIndexToDelete = index),
        DebugRow.Button("Delete Chosen state", DeleteChosenState),
        RefreshingButton("Save custom states to clipboard", CopyStates),
        RefreshingButton("Load custom states from clipboard", PasteStates),
        DebugRow.Spacer(),
        .. DebugStates.Select(StateButton),
    ];

    static void CopyStates()
    {
        Game.Device.Clipboard.Text = StatesSaveer.SaveStateToString();
        Tooltip.Instance.Show("Copied!");
    }

    static void PasteStates()
    {
        // The saver throws before it replaces its list, so after a refusal the earlier states are
        // still there. Text that is too long, holds no list or has unknown ranks arrives here as a
        // JsonException as well.
        try
        {
            StatesSaveer.LoadStatesFromString(Game.Device.Clipboard.Text);
        }
        catch (JsonException)
        {
            // The reader's own message quotes the clipboard, which may hold anything.
            DebugInput.Refuse("The clipboard holds no list of states");
        }
    }

    /// <summary>
    /// The click holds the state itself and not its index, so it starts the right deal even if the
    /// list has changed since.
    /// </summary>
    IElementModel StateButton(DebugState state) => DebugRow.Button(state.Name, () => StartState(state));

    void StartStateWinWithScore(string total)
    {
        // For "15" the player gets Eight and Seven against Jack and Two, and the next card, a
        // Jack, takes the dealer to 22. The tester has to stand at once, or that Jack goes to the
        // player.
        if (!targetPairs.TryGetValue(int.Parse(total, CultureInfo.InvariantCulture), out var pair)) return;

        // The dealer has to draw on 12, and busts.
        StartState(new(total, pair.First, pair.Second, Jack, Two, [Jack]));
    }

    void StartState(DebugState state)
    {
        // A refused deal leaves the screen open, so that the tester can choose another.
        if (state.TryPutIntoShoe()) Navigation.PopToRoot();
    }

    async void OpenComposer()
    {
        // Waits until the composer is closed, so that the refresh shows what was saved there. The
        // composer can open another states screen, and starting a deal from that one pops
        // everything to the root; this screen may then be gone, hence the check.
        await Navigation.Push<DebugDeckScreen>().CloseTask;
        if (this.Exists()) Refresh();
    }

    void DeleteChosenState()
    {
        // Deleting the last state or pasting a shorter list can leave the index past the end,
        // where RemoveAt would throw.
        if (customIndexToDelete < 0 || customIndexToDelete >= DebugStates.Count) return;
        StatesSaveer.RemoveState(customIndexToDelete);
        Refresh();
    }
}
