/*
 * Plays card and chip movements in a headless game and checks when they end, where things come to
 * rest and which way a card faces. The constructor builds a fresh table for each test, and NewHand
 * copies a hand view onto its first player place. Play notes the clock, starts a movement and runs
 * the game for a second. Meanwhile event handlers call Tell, which writes a name and the seconds
 * since that start into the told list, for the test to compare.
 */
using System.Numerics;
using Blackjack;
using Blackjack.Look;
using Engine;
using KestRune.UI;
using Xunit;

namespace Tests.Table;

public sealed class HandViewTests : IDisposable
{
    readonly HeadlessGame game = HeadlessGame.Start();
    readonly TablePieces pieces;
    readonly TablePlaces places;
    readonly List<string> told = [];
    double started;

    public HandViewTests()
    {
        var art = new TableArt(game.Game.Style.Fonts, TableRoom.GardenRoom);
        pieces = new(art);
        game.Game.Scenes.First.Add(new SceneObject("Display", new ScreenManager()));
        game.Game.Scenes.First.Add(TableTemplate.Build(art, pieces, out places));
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_card_is_dealt_turned_and_peeked_at_in_its_time()
    {
        var hand = NewHand("A");
        hand.CardDealt += _ => Tell("dealt");
        Play(() => hand.CreateCard(hand.Hand[0], places.ShoePivot, playExitShoe: true));
        var card = hand.Cards[0];
        Assert.Equal(new Vector3(-0.01f, 0.00125f, 0), card.Transform.LocalPosition);
        AssertShows(card, faceUp: false);

        card.FlippedUp += _ => Tell("up");
        card.FlippedDown += _ => Tell("down");
        card.Peeked += _ => Tell("peeked");
        Play(card.FlipUp);
        AssertShows(card, faceUp: true);

        // The rules have to turn a card before the table does.
        Play(card.FlipDown);
        // The view's FlipDown just before left no entry, as the list below holds a single "down".
        // The view follows the state of its Card, which Hands.Of had left face up.
        card.Card.FlipDown();
        Play(card.FlipDown);
        AssertShows(card, faceUp: false);
        Play(card.Peek);
        Assert.Equal(["dealt 0.55", "up 0.25", "down 0.15", "peeked 0.75"], told);
    }

    [Fact]
    public void The_second_card_of_a_split_becomes_the_first_of_the_new_hand()
    {
        var (old, made) = (NewHand("8 8"), NewHand("2"));
        Deal(old);
        old.Hand.IsSplit = made.Hand.IsSplit = true;
        made.CardPulledIn += _ => Tell("pulled in");
        // Fetched before the move, so the last check can tell that this very view changed hands.
        // The new hand's own 2 was not dealt and has no view, which is why Single() holds.
        var card = old.Cards[1];
        Play(() => made.PullInCard(old.PullOutCard(card.Card)));
        Assert.Equal(["pulled in 0.30"], told);
        Assert.Equal(new Vector3(-0.01f, 0.00125f, 0), card.Transform.LocalPosition);
        Assert.Equal((1, card), (old.Cards.Count, made.Cards.Single()));
    }

    [Fact]
    public void A_high_pile_sinks_chip_by_chip_before_a_split()
    {
        var hand = NewHand("8 8");
        for (var i = 0; i < 12; i++) hand.PlaceChip(pieces.Chips.DynamicChips[0].Copy().Get<Chip>()!);
        game.Run(seconds: 1);
        var shown = new List<int>();
        hand.ChipStackReduced += () => Tell("reduced");
        // The count is read before each frame, and the loop ends with the frame that raises the
        // event, so a chip that goes in that last frame is not seen. Distinct folds equal frames
        // into one falling row.
        for (hand.ReduceChipStackForSplit(); told.Count == 0; game.Frame()) shown.Add(hand.Object.GetBelow<Chip>(alsoInactive: false).Count());
        Assert.Equal([12, 11, 10, 9, 8, 7], shown.Distinct());
    }

    [Fact]
    public void The_discard_pile_takes_hand_after_hand_and_stops_growing()
    {
        var pile = places.DiscardPile;
        pile.Discarded += hand => Tell($"{hand.Hand.CardsCount}");
        for (var round = 0; round < 12; round++)
        {
            var hand = NewHand("2 3 4");
            Deal(hand);
            Play(() => pile.DiscardHand(hand));
            Assert.False(hand.Exists());
            Assert.All(hand.Hand.Cards, card => Assert.True(card.IsFlippedDown));
        }

        Assert.Equal(Enumerable.Repeat("3 0.50", 12), told);
        // Twelve rounds of three cards make 36, but the count stops at 30. The lowest Z is 31
        // steps of 0.0022, or -0.0682.
        Assert.Equal(30, pile.DiscardedCardsCount);
        Assert.Equal(-31 * 0.0022f, pile.Transform.Children.Min(card => card.LocalPosition.Z), tolerance: 1e-5f);
        pile.Clear();
        Assert.Equal(0, pile.DiscardedCardsCount);
    }

    [Fact]
    public void The_scores_stand_clear_of_the_ornament_along_the_rail()
    {
        var ornament = new TableArt(game.Game.Style.Fonts, TableRoom.Library).Table[^1].Mesh;
        // Picks the vertices with texture coordinate Y 0. Their least and greatest Z are the
        // limits for the plates of both scores.
        var inner = ornament.Positions.Where((_, i) => ornament.Coordinates[i].Y == 0).Select(static place => place.Z).ToList();
        foreach (var (place, score) in new[] { (places.DealerHandPivot, "UpScore"), (places.PlayerHandsPivots[0], "DownScore") })
        {
            var hand = pieces.Hand.Copy(place).Get<HandView>()!;
            hand.UpdateScore("20");
            game.Run(seconds: 1);
            var plate = hand.Object.Find(score)!.Find("Face")!.Get<MeshRenderer>()!;
            Assert.All(plate.Parts[0].Positions, corner =>
                Assert.InRange(Vector3.Transform(corner, plate.Transform.World).Z, inner.Min(), inner.Max()));
        }
    }

    static void AssertShows(CardView card, bool faceUp)
    {
        // The body's up vector has Y 1 when the card lies open and, after a half turn, Y -1.
        var up = Vector3.Transform(Vector3.UnitY, card.Object.Find(CardMotions.Body)!.Transform.Rotation);
        Assert.Equal(faceUp ? 1 : -1, up.Y, tolerance: 1e-3f);
    }

    HandView NewHand(string cards)
    {
        var view = pieces.Hand.Copy(places.PlayerHandsPivots[0]).Get<HandView>()!;
        view.Initialize(Hands.Of(cards), new GameSettings());
        return view;
    }

    void Deal(HandView hand)
    {
        foreach (var card in hand.Hand.Cards) hand.CreateCard(card, places.ShoePivot, playExitShoe: true);
        game.Run(seconds: 1);
    }

    void Play(Action movement)
    {
        // Has to be read before the movement starts, as Tell subtracts it. The second that follows
        // outlasts the longest time expected here, 0.75.
        started = game.Game.Clock.GameSeconds;
        movement();
        game.Run(seconds: 1);
    }

    void Tell(string what) => told.Add(FormattableString.Invariant($"{what} {game.Game.Clock.GameSeconds - started:0.00}"));
}
