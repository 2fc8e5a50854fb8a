using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>Plays rounds by itself with random cards, to show what the table can do.</summary>
public sealed class TableShow(TablePieces pieces, TablePlaces places) : Component
{
    readonly TablePieces pieces = pieces;
    readonly TablePlaces places = places;
    readonly GameSettings settings = new();
    CameraModeSwitcher camera = null!;

    public static void Begin(Style style)
    {
        var art = new TableArt(style.Fonts, TableRoom.GardenRoom);
        art.Rules.Show(new() { BlackjackPays = (3, 2), DealerStandsOnAll17s = true, InsurancePays = (2, 1) });
        var pieces = new TablePieces(art);
        var table = TableTemplate.Build(art, pieces, out var places);
        table.Add(new TableShow(pieces, places));
        Game.Scenes.Active.Add(table);
    }

    protected override void OnStart()
    {
        camera = Object.Find("TableCamera")!.Get<CameraModeSwitcher>()!;
        camera.EnableMainGameController();
        StartRoutine(Play());
    }

    IEnumerator<Wait?> Play()
    {
        while (true) yield return StartRoutine(Round());
    }

    IEnumerator<Wait?> Round()
    {
        var dealer = MakeHand(new Hand(0), places.DealerHandPivot);
        var player = MakeHand(new PlayerHand(0), places.PlayerHandsPivots[0]);
        camera.SwitchToBetMode();
        yield return Wait.Seconds(1.4f);
        for (var i = Game.Chance.Int(2, 8); i > 0; i--)
        {
            player.PlaceChip(MakeChip(Game.Chance.Int(2, 7)));
            yield return Wait.Seconds(0.22f);
        }

        yield return Wait.Seconds(0.6f);
        camera.SwitchToGameMode();
        yield return Wait.Seconds(0.9f);
        yield return StartRoutine(Deal(player, faceUp: true));
        yield return StartRoutine(Deal(dealer, faceUp: true));
        yield return StartRoutine(Deal(player, faceUp: true));
        yield return StartRoutine(Deal(dealer, faceUp: false));
        if (dealer.Hand[0].Value is 1 or 10)
        {
            dealer.Cards[1].Peek();
            yield return Wait.Seconds(0.9f);
        }

        while (player.Hand.Score < 17) yield return StartRoutine(Deal(player, faceUp: true));
        yield return StartRoutine(TurnUp(dealer, dealer.Cards[1]));
        while (dealer.Hand.Score < 17) yield return StartRoutine(Deal(dealer, faceUp: true));
        yield return Wait.Seconds(1);

        places.DiscardPile.DiscardHand(dealer);
        yield return Wait.Seconds(0.5f);
        places.DiscardPile.DiscardHand(player);
        yield return Wait.Seconds(0.9f);
        if (places.DiscardPile.DiscardedCardsCount > 12) yield return StartRoutine(Shuffle());
    }

    IEnumerator<Wait?> Shuffle()
    {
        var closed = false;
        places.Shuffler.Finished += Close;
        places.DiscardPile.Clear();
        foreach (var cards in places.ShoeCardsObjects) cards.Active = false;
        places.Shuffler.PlayShuffleAnimation();
        yield return Wait.Until(() => closed);
        places.Shuffler.Finished -= Close;

        var home = places.Shuffler.Transform.Parent;
        places.Shuffler.Transform.SetParent(places.ShoeShufflePivot);
        places.Shuffler.MoveLocal(default, 0.3f);
        yield return Wait.Seconds(0.31f);
        places.Shuffler.Clear();
        places.Shuffler.Transform.SetParent(home);
        places.Shuffler.Transform.LocalPosition = default;
        foreach (var cards in places.ShoeCardsObjects) cards.Active = true;

        void Close() => closed = true;
    }

    HandView MakeHand(Hand hand, Transform place)
    {
        var view = pieces.Hand.Copy(place).Get<HandView>()!;
        view.Initialize(hand, settings);
        return view;
    }

    Chip MakeChip(int look)
    {
        long[] values = [5, 10, 25, 50, 100, 250, 500, 1000, 2500, 5000];
        var chip = pieces.Chips.DynamicChips[look].Copy().Get<Chip>()!;
        chip.Value = values[look];
        return chip;
    }

    IEnumerator<Wait?> Deal(HandView to, bool faceUp)
    {
        var card = new Card();
        to.Hand.AddCard(card);
        to.CreateCard(card, places.ShoePivot, playExitShoe: true);
        yield return Wait.Seconds(0.56f);
        if (faceUp) yield return StartRoutine(TurnUp(to, to.Cards[^1]));
    }

    IEnumerator<Wait?> TurnUp(HandView hand, CardView card)
    {
        card.Card.FlipUp();
        card.FlipUp();
        yield return Wait.Seconds(0.26f);
        hand.UpdateScore(hand.Hand.ScoreText);
    }
}
