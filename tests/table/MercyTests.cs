/*
 * Checks the help that the game gives a losing player: when it sets in, which cards it exchanges
 * and how losses are counted. A StackedTable lays the next cards in a known order, with the help
 * forced on, forced off or, in the first test, left to chance. Where random numbers matter, a
 * ListedChance supplies them. The outcome is read from the events in Told, from the hands or from
 * the MercyMechanic itself.
 */
using Blackjack;
using Engine;
using Xunit;

namespace Tests.Table;

public sealed class MercyTests
{
    /// <summary>
    /// The rows lie close to both sides of a limit: 0.5 after one loss, 0.8 after two, and 0.5
    /// after two with half the target balance. At the full target even a draw of 0.001 brings no
    /// help.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0.001, false)]       // nothing lost yet
    [InlineData(1, 0, 0.499, true)]
    [InlineData(1, 0, 0.501, false)]
    [InlineData(2, 0, 0.799, true)]
    [InlineData(2, 0, 0.801, false)]
    [InlineData(2, 0.5, 0.499, true)]       // half the balance that the level aims at
    [InlineData(2, 0.5, 0.501, false)]
    [InlineData(2, 1, 0.001, false)]
    public void The_chance_grows_with_the_losses_and_shrinks_with_the_balance(int lossInARow, double partOfTarget, double luck, bool helps)
    {
        using var table = new StackedTable(MercyMechanic.DebugMode.None);
        var balance = (long)(table.Profile.LevelData!.TargetBalance * partOfTarget);
        table.Profile.Credit = balance;
        table.Game.StartNewGame();
        table.Game.MercyMechanic.LossInARow = lossInARow;
        // Looks for a seed whose first Part() lies within 0.0005 of the wanted luck. For 0.499
        // that is below 0.4995, so the draw stays on its side of 0.5. The first Int call then gets
        // this seed, and later calls get 4, both kept within the range asked for.
        var seedOfThatLuck = Enumerable.Range(0, int.MaxValue).First(seed => Math.Abs(new QuickChance((uint)seed).Part() - luck) < 0.0005);
        table.Chance = new ListedChance(seedOfThatLuck, 4);
        table.Game.PlaceBet(balance);
        Assert.Equal(helps, table.Game.MercyMechanic.Activated);
    }

    [Theory]
    [InlineData("5 A 5 K 9", "9", "K")]       // the nine replaces the ace, the card behind it one of the fives
    [InlineData("7 K 8 A A 9", "K", "9")]       // an ace in place of an ace would be no help
    public void Before_the_deal_it_takes_the_dealers_natural_and_the_players_pair(string cards, string upCard, string holeCard)
    {
        using var table = new StackedTable(MercyMechanic.DebugMode.ForceEnable);
        var shoe = table.Game.Deck.Cards;
        table.Game.StartNewGame();
        table.Stack(cards);
        // A snapshot taken after stacking. The shoe and both hands must hold the same cards
        // afterwards, so an exchange may move cards but not make or drop one.
        var before = shoe.ToHashSet();
        table.Game.PlaceBet(100);

        var dealer = table.Game.Dealer.Hand!;
        Assert.Equal((upCard, holeCard), (dealer[0].ShortValueName, dealer[1].ShortValueName));
        Assert.False(table.Game.CurrentPlayerHand!.CanSplit);
        Assert.Equal(before, [.. shoe, .. dealer.Cards, .. table.Game.CurrentPlayerHand.Cards]);
    }

    /// <summary>
    /// In the first row the player holds 14. The king and the queen would bust, so the seven behind
    /// them comes first and makes 21.
    /// </summary>
    [Theory]
    [InlineData("10 10 4 7 K Q 7", "hit", "21")]
    [InlineData("10 10 4 7 K Q 7", "double", "21")]
    [InlineData("10 10 7 7 K", "hit", "27")]       // whoever draws to seventeen is on their own
    [InlineData("A 9 10 8", "", "21")]
    public void It_keeps_the_card_away_that_would_bust_the_player(string cards, string move, string score)
    {
        using var table = new StackedTable(MercyMechanic.DebugMode.ForceEnable);
        table.Chance = new ListedChance(100);
        table.Play(cards, move);
        Assert.Equal(score, table.Game.Player.Hands[0].ScoreText);
    }

    [Fact]
    public void The_dealer_draws_no_card_that_wins()
    {
        using var table = new StackedTable(MercyMechanic.DebugMode.ForceEnable);
        table.Chance = new ListedChance(100);
        // The player has 18, the dealer 16. The nine lies behind four other cards and still has to
        // be the one drawn.
        table.Play("10 6 8 10 2 3 4 5 9", "stand");

        // Sixteen and a two, three, four or five would tie or win.
        Assert.Contains("FlipUpCard 9 25", table.Told);
        Assert.Contains("GameEnded Win", table.Told);
    }

    [Fact]
    public void A_hole_card_that_wins_is_exchanged_unseen_when_the_player_stands()
    {
        using var table = new StackedTable(MercyMechanic.DebugMode.ForceEnable);
        table.Chance = new ListedChance(100);
        table.Play("10 10 8 9 K 8 7", "stand");

        // SkipWhile keeps the waiting line as element 0, so element 1 is the first event after the
        // stand. The dealer's 19, which beats 18, becomes 17 before a card is turned.
        Assert.Equal("UpdateDealersCards", table.Told.SkipWhile(line => line != "WaitingForPlayerTurn 0").ElementAt(1));
        Assert.Contains("FlipUpCard 7 17", table.Told);
        Assert.Contains("GameEnded Win", table.Told);
    }

    /// <summary>
    /// Ace up and six down make a soft 17, which ties with the player's 17. A dealer who stands on
    /// it gets another hole card; one who hits it does not.
    /// </summary>
    [Theory]
    [InlineData("10 A 7 6 K 10", false, true)]
    [InlineData("10 A 7 6 K 10", true, false)]
    [InlineData("10 6 7 A K 10", true, true)]       // an ace that lies face down makes nothing soft yet
    public void It_leaves_the_hole_card_to_a_dealer_who_will_draw(string cards, bool hitsSoft17, bool exchanged)
    {
        using var table = new StackedTable(MercyMechanic.DebugMode.ForceEnable);
        table.Settings.DealerHitSoft17 = hitsSoft17;
        // With an ace showing, the question of insurance would otherwise come before the "stand".
        table.Settings.Insurance = false;
        table.Play(cards, "stand");
        Assert.Equal(exchanged, table.Told.Contains("UpdateDealersCards"));
    }

    [Fact]
    public void Whoever_stands_on_next_to_nothing_gets_no_help_in_that_round()
    {
        using var table = new StackedTable(MercyMechanic.DebugMode.ForceEnable);
        var told = new List<bool>();
        table.Game.MercyMechanic.StatusChanged += told.Add;
        table.Play("5 10 6 9", "stand");
        Assert.Equal([true, false, false], told);
        Assert.Contains("GameEnded Lose", table.Told);
    }

    /// <summary>
    /// A win sets the count back to zero. A split that loses one hand and wins the other, 17 and 20
    /// against 19, leaves it at 1.
    /// </summary>
    [Theory]
    [InlineData(2, "10 10 8 9:stand", "10 10 8 9:stand")]
    [InlineData(2, "10 10 8 9:stand", "10 7 6 10 K:hit")]
    [InlineData(1, "10 10 8 9:stand", "10 10 9 9:stand")]       // a push changes nothing
    [InlineData(0, "10 10 8 9:stand", "A 9 K 9:")]
    [InlineData(0, "10 10 8 9:stand", "10 9 9 9:stand")]
    [InlineData(2, "10 10 8 9:stand", "9 10 9 9 8 8:split stand stand")]       // both hands of a pair are one loss
    [InlineData(1, "10 10 8 9:stand", "9 10 9 9 8 K:split stand stand")]
    [InlineData(1, "10 10 8 9:stand", "9 10 9 9 8 A:split stand stand")]
    [InlineData(0, "10 10 8 9:stand", "9 10 9 7 K K:split stand stand")]
    public void Losses_in_a_row(int losses, params string[] rounds)
    {
        using var table = new StackedTable();
        foreach (var round in rounds) table.Play(round.Split(':')[0], round.Split(':')[1]);
        Assert.Equal(losses, table.Game.MercyMechanic.LossInARow);
    }
}
