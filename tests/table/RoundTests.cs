/*
 * Plays rounds with stacked cards and compares the events of the game, in order, with what is
 * expected. Plays takes cards, moves and a list of events, runs them at a fresh StackedTable and
 * lets AssertTold compare. StackedTable.Play empties Told after the first deal, so these lists
 * begin with the check for naturals. The other tests drive the game in smaller steps or look at
 * the credit, to check stakes, rounding, refused bets and the order in which handlers run.
 */
using KestRune;
using Xunit;

namespace Tests.Table;

public sealed class RoundTests
{
    /// <summary>
    /// The dealer peeks under an ace or a ten, but not under the nine of the third row. A natural
    /// pays 150 on a bet of 100, and the transaction shows 250 because the stake comes back with
    /// it. A player with a natural is not asked about insurance, even when the dealer shows an ace.
    /// </summary>
    [Theory]
    [InlineData("A K K A", "", """
        PeekDealerSecondCard, FlipUpCard A 21, HandPush 0, ChipsMoved 0 Player, draw 100, XpGained 100, GameEnded Draw
        """)]
    [InlineData("A A K 5", "", """
        PeekDealerSecondCard, FlipUpCard 5 6/16, Blackjack 150, ChipsWon 0 150, win_blackjack 250, XpGained 100, GameEnded WinBlackjack
        """)]
    [InlineData("A 9 K 10", "", """
        FlipUpCard 10 19, Blackjack 150, ChipsWon 0 150, win_blackjack 250, XpGained 100, GameEnded WinBlackjack
        """)]
    [InlineData("10 K 9 A", "", """
        PeekDealerSecondCard, FlipUpCard A 21, PlayerHandSelected 0, HandLost 0, ChipsMoved 0 Dealer, XpGained 100, GameEnded Lose
        """)]
    public void Naturals_end_the_round_before_anybody_decides(string cards, string moves, string told) => Plays(cards, moves, told);

    /// <summary>
    /// Insurance costs half the bet, here 50. When the dealer has a natural, 150 comes back: the 50
    /// and twice as much in winnings. XpGained counts the stakes of the round, so it is 150 with
    /// insurance, won or lost, and 100 without.
    /// </summary>
    [Theory]
    [InlineData("10 A 9 K", "insure", """
        AskForInsurance, insure -50, InsuranceUsed, PeekDealerSecondCard, FlipUpCard K 21, insurance_win 150, WonInsurance 100,
        PlayerHandSelected 0, HandLost 0, ChipsMoved 0 Dealer, XpGained 150, GameEnded LoseInsured insured
        """)]
    [InlineData("10 A 9 K", "decline", """
        AskForInsurance, PeekDealerSecondCard, FlipUpCard K 21,
        PlayerHandSelected 0, HandLost 0, ChipsMoved 0 Dealer, XpGained 100, GameEnded Lose
        """)]
    [InlineData("10 A 9 7", "insure stand", """
        AskForInsurance, insure -50, InsuranceUsed, PeekDealerSecondCard, LostInsurance, PlayerHandSelected 0, WaitingForPlayerTurn 0,
        FlipUpCard 7 18, PlayerHandSelected 0, HandWon 0 100, ChipsWon 0 100, win_insured 200, XpGained 150, GameEnded Win insured
        """)]
    public void Insurance(string cards, string moves, string told) => Plays(cards, moves, told);

    /// <summary>
    /// A hand that reaches 21 ends without a "stand". After a bust the hole card is still turned,
    /// but the dealer draws nothing: in the last row he stops at 16. A double makes the stakes 200,
    /// so a win shows winnings of 200 and a transaction of 400.
    /// </summary>
    [Theory]
    [InlineData("5 10 6 6 K 5", "hit", """
        PeekDealerSecondCard, PlayerHandSelected 0, WaitingForPlayerTurn 0, CardDealt K player0, FlipUpCard K 21,
        FlipUpCard 6 16, CardDealt 5 dealer, FlipUpCard 5 21,
        PlayerHandSelected 0, HandPush 0, ChipsMoved 0 Player, draw 100, XpGained 100, GameEnded Draw
        """)]
    [InlineData("10 9 2 8 3 K", "hit hit", """
        PlayerHandSelected 0, WaitingForPlayerTurn 0, CardDealt 3 player0, FlipUpCard 3 15, WaitingForPlayerTurn 0,
        CardDealt K player0, FlipUpCard K 25, FlipUpCard 8 17, HandBusted 0, ChipsMoved 0 Dealer, XpGained 100, GameEnded LoseBust
        """)]
    [InlineData("A 6 6 A 3", "double", """
        PlayerHandSelected 0, WaitingForPlayerTurn 0, double -100, DoubleDownBetPlaced 0, CardDealt 3 player0, FlipUpCard 3 20,
        FlipUpCard A 17, PlayerHandSelected 0, HandWon 0 200, ChipsWon 0 200, win 400, XpGained 200, GameEnded Win
        """)]
    [InlineData("10 6 6 10 K", "double", """
        PlayerHandSelected 0, WaitingForPlayerTurn 0, double -100, DoubleDownBetPlaced 0, CardDealt K player0, FlipUpCard K 26,
        FlipUpCard 10 16, HandBusted 0, ChipsMoved 0 Dealer, XpGained 200, GameEnded LoseBust
        """)]
    public void One_hand(string cards, string moves, string told) => Plays(cards, moves, told);

    /// <summary>
    /// The first hand gets its second card right after the split, the other one not before its turn
    /// comes. A busted hand loses its chips at once, while the dealer waits until both hands are
    /// done. GameEnded carries one result per hand, as in "LoseBust Win", but a single "LoseBust"
    /// when both have busted. In the first row the stakes are 100, 100 for the split and 100 for
    /// the double, hence 300.
    /// </summary>
    [Theory]
    [InlineData("8 7 8 10 3 K 2 5", "split double stand", """
        PlayerHandSelected 0, WaitingForPlayerTurn 0, HandCreated player1, HandSplit 8 8 8, split -100, CardDealt 3 player0, FlipUpCard 3 11,
        PlayerHandSelected 0, WaitingForPlayerTurn 0,
        double -100, DoubleDownBetPlaced 0, CardDealt K player0, FlipUpCard K 21,
        PlayerHandSelected 1, CardDealt 2 player1, FlipUpCard 2 10, WaitingForPlayerTurn 1,
        FlipUpCard 10 17, PlayerHandSelected 0, HandWon 0 200, ChipsWon 0 200, win 400,
        PlayerHandSelected 1, HandLost 1, ChipsMoved 1 Dealer, XpGained 300, GameEnded Win Lose
        """)]
    [InlineData("A 7 A 10 K Q", "split", """
        PlayerHandSelected 0, WaitingForPlayerTurn 0, HandCreated player1, HandSplit A 1/11 1/11, split -100, CardDealt K player0, FlipUpCard K 21,
        PlayerHandSelected 1, CardDealt Q player1, FlipUpCard Q 21, FlipUpCard 10 17,
        PlayerHandSelected 0, HandWon 0 100, ChipsWon 0 100, win 200, PlayerHandSelected 1, HandWon 1 100, ChipsWon 1 100, win 200,
        XpGained 200, GameEnded Win Win
        """)]
    [InlineData("8 7 8 10 5 K 10 9", "split hit hit", """
        PlayerHandSelected 0, WaitingForPlayerTurn 0, HandCreated player1, HandSplit 8 8 8, split -100, CardDealt 5 player0, FlipUpCard 5 13,
        PlayerHandSelected 0, WaitingForPlayerTurn 0,
        CardDealt K player0, FlipUpCard K 23, HandBusted 0, ChipsMoved 0 Dealer,
        PlayerHandSelected 1, CardDealt 10 player1, FlipUpCard 10 18, WaitingForPlayerTurn 1,
        CardDealt 9 player1, FlipUpCard 9 27, FlipUpCard 10 17, HandBusted 1, ChipsMoved 1 Dealer, XpGained 200, GameEnded LoseBust
        """)]
    [InlineData("8 7 8 10 5 K 10", "split hit stand", """
        PlayerHandSelected 0, WaitingForPlayerTurn 0, HandCreated player1, HandSplit 8 8 8, split -100, CardDealt 5 player0, FlipUpCard 5 13,
        PlayerHandSelected 0, WaitingForPlayerTurn 0,
        CardDealt K player0, FlipUpCard K 23, HandBusted 0, ChipsMoved 0 Dealer,
        PlayerHandSelected 1, CardDealt 10 player1, FlipUpCard 10 18, WaitingForPlayerTurn 1,
        FlipUpCard 10 17, PlayerHandSelected 1, HandWon 1 100, ChipsWon 1 100, win 200, XpGained 200, GameEnded LoseBust Win
        """)]
    public void A_pair_becomes_two_hands(string cards, string moves, string told) => Plays(cards, moves, told);

    [Fact]
    public void The_table_deals_as_soon_as_the_bet_lies_and_whoever_came_later_hears_of_the_bet_last()
    {
        using var table = new StackedTable();
        // Takes the steps of Play one by one, because Play would clear the very events that are
        // checked here. MakeFirstDeal is itself a handler of BetPlaced and was added before the
        // one that writes to Told, so "BetPlaced" comes after the whole deal.
        table.Game.StartNewGame();
        table.Stack("10 A 6 9");
        table.Game.PlaceBet(100);
        AssertTold("""
            HandCreated dealer, HandCreated player0, WaitingForBet, PlayerCreditUpdate -100,
            CardDealt 10 player0, FlipUpCard 10 10, CardDealt A dealer, FlipUpCard A 1/11,
            CardDealt 6 player0, FlipUpCard 6 16, CardDealt 9 dealer, FirstDealEnded, BetPlaced
            """, table);
    }

    [Fact]
    public void Each_shoe_tells_of_its_yellow_card_once_before_the_card_that_follows()
    {
        using var table = new StackedTable(decks: 1);
        // Both ends of the range are zero, so the card is due at the first deal. The loop calls
        // CreateDeck after this, and the second pass shows that a new shoe tells of its card
        // again.
        SDKCore.RemoteConfig.SetLocalOverrides("""{"deck_yellow_card_min_range":0,"deck_yellow_card_max_range":0}""");
        for (var shoe = 0; shoe < 2; shoe++)
        {
            table.Game.CreateDeck();
            table.Told.Clear();
            table.Game.StartNewGame();
            table.Stack("10 10 10 10");
            table.Game.PlaceBet(100);
            Assert.Equal(["YellowCardReached", "CardDealt 10 player0"], table.Told.SkipWhile(line => line != "YellowCardReached").Take(2));
            Assert.Single(table.Told, "YellowCardReached");
        }
    }

    [Fact]
    public void The_next_round_may_begin_while_the_last_one_is_still_being_told()
    {
        using var table = new StackedTable();
        var game = table.Game;
        var rounds = 0;
        // The table's own listener was added earlier, so the end of a round is noted before this
        // handler starts the next one.
        game.GameEnded += (_, _) => game.StartNewGame();
        game.WaitingForBet += () =>
        {
            // Play bets on the first round, and the second is bet on right here, inside the event.
            // The end of the second starts a third, which stays without a bet.
            if (++rounds != 2) return;
            table.Stack("9 10 8 10");
            game.PlaceBet(200);
        };
        // The second "stand" already belongs to the round that began during the first one. There
        // the player has 17 against 20.
        table.Play("10 9 9 8", "stand stand");

        // The first round won 100, the second lost 200; neither counted the other's stake.
        Assert.Equal(900, table.Profile.Credit);
        Assert.Equal(["XpGained 100", "XpGained 200"], table.Told.Where(line => line.StartsWith("Xp", StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData(25, 1000, true, -12, 24)]       // half a chip is not insured
    [InlineData(100_000_010, 50_000_005, true, -50_000_005, 100_000_010)]
    [InlineData(100_000_010, 50_000_004, false, 0, 0)]       // one chip short
    public void Insurance_is_offered_to_whoever_can_pay_half_the_bet(long bet, long left, bool offered, long stake, long winnings)
    {
        // The bet leaves exactly the amount "left" to pay the insurance from. With a bet of 25 the
        // stake is 12 and 36 comes back, so the credit ends 24 above "left", the bet itself being
        // lost. The large amounts are beyond the whole numbers that a float holds exactly, so
        // rounding would show.
        using var table = new StackedTable(credit: bet + left);
        table.Play("10 A 9 K", offered ? "insure" : "", bet);
        Assert.Equal(offered, table.Told.Contains("AskForInsurance"));
        Assert.Equal(left + (offered ? winnings : 0), table.Profile.Credit);
        if (offered) Assert.Contains($"insure {stake}", table.Told);
    }

    [Fact]
    public void A_natural_pays_whole_chips()
    {
        using var table = new StackedTable();
        table.Play("A 7 K 5", bet: 25);
        // Three to two on 25 is 37.5, of which 37 is paid.
        Assert.Equal(1037, table.Profile.Credit);
    }

    [Fact]
    public void A_bet_above_the_credit_starts_nothing()
    {
        using var table = new StackedTable(credit: 100);
        table.Game.StartNewGame();
        // Drops what StartNewGame told, so that the list stays empty unless PlaceBet does
        // something.
        table.Told.Clear();
        table.Game.PlaceBet(101);
        Assert.Empty(table.Told);
        Assert.Equal((100, 0), (table.Profile.Credit, table.Game.CurrentBet));
    }

    /// <summary>
    /// Two stakes of 100 use up the credit of 200. Nothing flows back before the check: the split
    /// leaves the round open, and the double loses with 13 against 20.
    /// </summary>
    [Theory]
    [InlineData("8 7 8 10", "split")]
    [InlineData("6 10 5 10 2", "double")]
    public void The_last_chips_pay_for_a_second_stake(string cards, string move)
    {
        using var table = new StackedTable(credit: 200);
        table.Play(cards, move);
        Assert.Equal(0, table.Profile.Credit);
    }

    [Theory]
    [InlineData("8 7 8 10", "split")]
    [InlineData("6 7 5 10", "double")]
    [InlineData("10 A 9 7", "insure")]
    public void Chips_that_have_gone_since_the_question_was_asked_are_not_bet(string cards, string move)
    {
        using var table = new StackedTable();
        table.Play(cards);
        // The move was open to the player when the question came, but 10 chips cover neither a
        // second stake of 100 nor an insurance of 50. The game has to refuse it, let the player go
        // on and count the first stake alone.
        table.Profile.Credit = 10;
        table.Told.Clear();
        table.Move(move);

        Assert.Equal(10, table.Profile.Credit);
        Assert.Equal("WaitingForPlayerTurn 0", table.Told[^1]);
        table.Move("stand");
        Assert.Contains("XpGained 100", table.Told);
    }

    static void Plays(string cards, string moves, string told)
    {
        using var table = new StackedTable();
        table.Play(cards, moves);
        AssertTold(told, table);
    }

    /// <summary>
    /// Commas and line ends both separate events, so a long list may be wrapped freely; trimming
    /// removes the indents. The whole list is compared, so an extra event fails as surely as a
    /// missing one.
    /// </summary>
    static void AssertTold(string told, StackedTable table) =>
        Assert.Equal(told.Split([',', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries), table.Told);
}
