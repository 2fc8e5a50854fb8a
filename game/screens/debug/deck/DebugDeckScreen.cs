/*
 * Collects ranks click by click and turns them into a DebugState, which is either put into the
 * shoe or saved for later. Each click goes to the player, the dealer or the following cards,
 * depending on how many clicks came before, and the label is then rewritten from the three lists.
 * Applying fills missing hand cards at random, while saving demands two full hands. The mercy
 * switch is no part of the deal: it reads and writes DebugInfoScreen.
 */
using System.Globalization;
using Engine;
using KestRune.UI;

namespace Blackjack;

/// <summary>Lets a tester compose the next deal card by card: first the player's two, then the dealer's two, then all that follow.</summary>
public sealed class DebugDeckScreen : UIScreen<EmptyIntent>
{
    public const int AnyRank = -1;

    const int HandSize = 2;
    const string Formatting =
        "<alpha=#88>Player's Cards: <alpha=#FF>{0}\n<alpha=#88>Dealer's Cards: <alpha=#FF>{1}\n<alpha=#88>Next Cards: <alpha=#FF>{2}";

    public required IShowsText deckLabel;
    public required Toggle forceDisableToggle;

    readonly List<Rank> players = [];
    readonly List<Rank> dealers = [];
    readonly List<Rank> next = [];
    int currentIndex;

    /// <summary>
    /// Reading maps every mode but ForceDisable to off, while writing off stores None, so a read
    /// followed by a write need not keep the mode.
    /// </summary>
    static bool forceDisableMercyMechanic
    {
        get => DebugInfoScreen.MercyDebugMode == MercyMechanic.DebugMode.ForceDisable;
        set => DebugInfoScreen.MercyDebugMode = value ? MercyMechanic.DebugMode.ForceDisable : MercyMechanic.DebugMode.None;
    }

    public void OnClickCard(int rank)
    {
        // Clicks 0 and 1 go to the player, 2 and 3 to the dealer, and the fifth click (index 4) is
        // the first to reach the following cards. Neither hand can therefore exceed two cards,
        // which FilledUp relies on.
        var cards = currentIndex < HandSize ? players : currentIndex < 2 * HandSize ? dealers : next;
        cards.Add(rank == AnyRank ? RandomRank() : (Rank)rank);
        currentIndex++;
        ShowCards();
    }

    public void OnClickClear()
    {
        players.Clear();
        dealers.Clear();
        next.Clear();
        currentIndex = 0;
        ShowCards();
    }

    public void OnClickApply()
    {
        if (Compose(FilledUp(players), FilledUp(dealers)).TryPutIntoShoe()) Close();
    }

    public void SaveState()
    {
        if (players.Count != HandSize) DebugInput.Refuse("Player should have 2 cards");
        else if (dealers.Count != HandSize) DebugInput.Refuse("Dealer should have 2 cards");
        else
        {
            DebugStatesSaver.Instance.AddState(Compose(players, dealers));
            Tooltip.Instance.Show("Saved!");
        }
    }

    public void OpenStatesScreen() => Navigation.Push<DebugDeckStatesScreen>();

    /// <summary>The states screen can open a second composer, with the same switch.</summary>
    public override void OnResume()
    {
        base.OnResume();
        // Setting it silently keeps the Changed handler from writing the mode back merely because
        // it was displayed.
        forceDisableToggle.SetIsOnWithoutNotify(forceDisableMercyMechanic);
    }

    protected override void OnCreated() => forceDisableToggle.Changed += static on => forceDisableMercyMechanic = on;

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        // Empties the lists, restarts the count and writes the label, so loading begins with the
        // player's first card.
        OnClickClear();
        forceDisableToggle.SetIsOnWithoutNotify(forceDisableMercyMechanic);
    }

    static Rank RandomRank() => (Rank)Game.Chance.Int(Enum.GetValues<Rank>().Length);

    /// <summary>
    /// Returns a new list, so the composed hands and the label keep what was clicked. One chosen
    /// card gets one random companion; a refused deal draws again at the next try.
    /// </summary>
    static List<Rank> FilledUp(List<Rank> hand) => [.. hand, .. Enumerable.Range(0, HandSize - hand.Count).Select(static _ => RandomRank())];

    static string ShortNames(List<Rank> ranks) => string.Concat(ranks.Select(static rank => rank.GetOneLetterShortName() + " "));

    /// <summary>
    /// Both hands must hold two cards, since they are read by index. The following cards are
    /// copied, or a later Clear would empty a saved state too.
    /// </summary>
    DebugState Compose(List<Rank> player, List<Rank> dealer) => new(
        $"{player[0]} {player[1]} | {dealer[0]} {dealer[1]} | {string.Join(' ', next)}", player[0], player[1], dealer[0], dealer[1], [.. next]);

    void ShowCards() =>
        deckLabel.Text = string.Format(CultureInfo.InvariantCulture, Formatting, ShortNames(players), ShortNames(dealers), ShortNames(next));
}
