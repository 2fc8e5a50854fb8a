/*
 * Checks the rules of cards apart from the table: how hands are counted, when the dealer draws,
 * how a shoe is filled, shuffled and emptied, and how ranks are read from text. A headless game
 * runs beside each test, and its log shows whether wrong input was reported.
 */
using Blackjack;
using Engine;
using KestRune;
using Tests.App;
using Xunit;

namespace Tests.Table;

public sealed class CardsTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("A 6", 17, 7, "7/17")]
    [InlineData("A A", 12, 2, "2/12")]
    [InlineData("A 6 10", 17, 17, "17")]
    [InlineData("A K", 21, 11, "21")]
    [InlineData("A 4 6", 21, 11, "21")]
    [InlineData("A A A 8", 21, 11, "21")]
    [InlineData("10 9 3", 22, 22, "22")]
    public void A_hand_counts_its_aces_as_eleven_while_it_can(string cards, int score, int hardScore, string text)
    {
        // Of the aces one at most counts as eleven: A A A 8 is 11 + 1 + 1 + 8 = 21, or 11 with all
        // of them as one. Both totals are shown while the hand is open, except at 21, and standing
        // leaves the higher one.
        var hand = Hands.Of(cards);
        Assert.Equal((score, hardScore, text), (hand.Score, hand.HardScore, hand.ScoreText));
        hand.IsStood = true;
        Assert.Equal($"{score}", hand.ScoreText);
    }

    [Fact]
    public void A_card_that_lies_face_down_counts_only_where_it_must()
    {
        var hand = Hands.Of("10 A");
        // The ace is the hidden card, so the visible score is 10 and not soft, while the hidden
        // score of 21 and the natural blackjack still take it into account.
        hand[1].FlipDown();
        Assert.Equal((10, 21, false, true), (hand.Score, hand.HiddenScore, hand.IsSoft, hand.IsNaturalBlackjack));
    }

    [Theory]
    [InlineData("10 6", false, true)]
    [InlineData("10 7", true, false)]
    [InlineData("A 6", false, false)]
    [InlineData("A 6", true, true)]
    [InlineData("A 7", true, false)]
    [InlineData("A 6 10", true, false)]
    public void The_dealer_draws_to_seventeen(string cards, bool hitsSoft17, bool draws)
    {
        // The setting matters for a soft seventeen, as A 6 shows with both values. A 6 10 is a
        // hard seventeen, where the dealer stands even with the setting on.
        var dealer = new Dealer(new GameSettings { DealerHitSoft17 = hitsSoft17 });
        dealer.CreateHand().With(cards);
        Assert.Equal(draws, dealer.CanHit);
    }

    [Theory]
    [InlineData(6, 0.75f, 78)]
    [InlineData(5, 0.6f, 103)]       // what single precision makes of 104
    [InlineData(1, 0f, 52)]       // the very first card
    public void The_yellow_card_comes_out_once_before_the_card_of_that_take(int decks, float dealt, int cardsLeft)
    {
        // Equal ends of the range take the chance out of the card's place. Six decks are 312
        // cards; with 0.75 of them dealt, 234 are gone and 78 are left.
        SDKCore.RemoteConfig.SetLocalOverrides(JSON.Serialize(new { deck_yellow_card_min_range = dealt, deck_yellow_card_max_range = dealt }));
        var deck = new Deck(decks);
        var reachedAt = new List<int>();
        // The count is read inside the event, before the card of that take has left the deck. This
        // is why a share of 0 gives 52 and not 51.
        deck.YellowCardReached += () => reachedAt.Add(deck.Cards.Count);
        while (deck.Cards.Count > 0) deck.GetCard();

        Assert.Equal([cardsLeft], reachedAt);
        Assert.True(deck.NeedToShuffle);
    }

    [Fact]
    public void A_shoe_holds_every_card_of_its_decks_in_another_order_each_time()
    {
        var deck = new Deck(6);
        // Six decks must hold each pair of suit and rank six times, and the next line makes sure
        // that there are 52 such pairs.
        Assert.All(deck.Cards.CountBy(card => (card.Suit, card.Rank)), card => Assert.Equal(6, card.Value));
        Assert.Equal(52, deck.Cards.Select(card => (card.Suit, card.Rank)).Distinct().Count());
        Assert.NotEqual(deck.Cards.Select(card => card.ShortName), new Deck(6).Cards.Select(card => card.ShortName));
    }

    [Fact]
    public void Each_place_in_a_shuffled_deck_is_as_likely_for_each_card()
    {
        const int shuffles = 5200;
        var cards = new Deck(1).Cards;
        var first = cards[0];
        var places = new int[52];
        for (var i = 0; i < shuffles; i++)
        {
            // Each shuffle starts from the result of the one before. With 5200 shuffles and 52
            // places the card should land about 100 times on each, and the bounds of 50 and 160
            // are at least five standard deviations away, so chance hardly ever fails the test.
            Deck.ShuffleDeck(cards, 1);
            places[cards.IndexOf(first)]++;
        }

        Assert.All(places, count => Assert.InRange(count, 50, 160));
    }

    [Fact]
    public void An_empty_shoe_deals_any_card_and_reports_it()
    {
        var events = new EventLog();
        // With no decks there is nothing to take, yet a face-down card comes out and an event
        // reports it. An index past the end is different: a full deck ends at 51, so 52 gives null
        // and a line in the log.
        var deck = new Deck(0);
        Assert.True(deck.GetCard().IsFlippedDown);
        Assert.Equal(["Get_Card_From_Empty_Deck"], events.Lines);
        Assert.Null(new Deck(1).GetCard(52));
        Assert.Contains("index=52", Assert.Single(game.Lines).Text);
    }

    [Theory]
    [InlineData("10", Rank.Ten, 0)]
    [InlineData("A", Rank.Ace, 0)]
    [InlineData("a", Rank.Two, 1)]
    [InlineData("0", Rank.Two, 1)]
    [InlineData("14", Rank.Two, 1)]
    public void Ranks_can_be_written(string text, Rank rank, int errors)
    {
        // Text that is not a rank becomes a two and leaves one line in the log. Letters count in
        // upper case only, so "a" fails where "A" works.
        Assert.Equal(rank, text.ToRank());
        Assert.Equal(errors, game.Lines.Count);
    }
}
