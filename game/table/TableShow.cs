/*
 * Plays endless rounds as nested routines: Play runs Round, which bets, deals, splits, draws,
 * settles and discards, and runs Shuffle after every fourth. Each routine is waited for before the
 * next begins, and fixed pauses inside them leave time for the motions, so the two have to be
 * changed together. A card is kept twice, in the Hand and in its HandView, and both have to stay
 * in step. No BlackjackGame takes part: who wins is decided in Settle.
 */
using System.Numerics;
using Blackjack.Look;
using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>Plays rounds by itself with random cards, to show what the table can do.</summary>
public sealed class TableShow(TablePieces pieces, TablePlaces places, BetRingGlow glow) : Component
{
    const int StandsOn = 17;
    const int RoundsOfAShoe = 4;

    static readonly long[] ChipValues = [25, 50, 100, 250, 500];

    readonly TablePieces pieces = pieces;
    readonly TablePlaces places = places;
    readonly BetRingGlow glow = glow;
    readonly GameSettings settings = new();
    /// <summary>
    /// Finished rounds. Play raises it only after Round, so within a round it counts those before
    /// it.
    /// </summary>
    int rounds;

    public static void Begin(Style style, TableRoom room)
    {
        Game.Scenes.First.Add(new SceneObject("SoundManager", new SoundManager { audioMixer = GameSounds.Mixer }));
        var art = new TableArt(style.Fonts, room);
        art.Rules.Show(new() { BlackjackPays = (3, 2), DealerStandsOnAll17s = true, InsurancePays = (2, 1) });
        var pieces = new TablePieces(art);
        var table = TableTemplate.Build(art, pieces, out var places);
        table.Add(new TableShow(pieces, places, table.Find("BetRing")!.Get<BetRingGlow>()!));
        Game.Scenes.Active.Add(table);
        Game.Scenes.Active.Add(ChipTrayTemplate.Build(style, pieces.Chips, room.Light, table.Find("TableCamera")!.Get<CameraStand>()!));
    }

    protected override void OnStart()
    {
        CameraModeSwitcher.Instance.EnableMainGameController();
        ChipsController.Instance.Initialize(new PlayerProfile { Credit = 128_450 }, "");
        StartRoutine(Play());
    }

    IEnumerator<Wait?> Play()
    {
        while (true)
        {
            yield return StartRoutine(Round());
            if (++rounds % RoundsOfAShoe == 0) yield return StartRoutine(Shuffle());
        }
    }

    IEnumerator<Wait?> Round()
    {
        var dealer = MakeHand(new Hand(0), places.DealerHandPivot);
        var player = MakeHand(new PlayerHand(0), places.PlayerHandsPivots[0]);
        List<HandView> hands = [player];
        yield return StartRoutine(Bet(player));

        var first = new Card();
        yield return StartRoutine(Deal(player, first));
        yield return StartRoutine(Deal(dealer, new Card()));
        // In every third round, starting with the second, this card repeats the rank of the first,
        // so that a split can be shown.
        yield return StartRoutine(Deal(player, rounds % 3 == 1 ? new Card(Suit.Hearts, first.Rank) : new Card()));
        yield return StartRoutine(Deal(dealer, new Card(), faceUp: false));
        // The dealer looks at the hidden card only when the open one is worth 1 or 10. The wait
        // outlasts the 0.75 seconds of the peek motion.
        if (dealer.Hand[0].Value is 1 or 10)
        {
            dealer.Cards[1].Peek();
            yield return Wait.Seconds(0.9f);
        }

        // Split adds to the list, so it has to finish before the loop over hands begins.
        if (player.Hand.CanSplit) yield return StartRoutine(Split(hands));
        foreach (var hand in hands)
        {
            foreach (var other in hands) other.SetSelected(other == hand);
            while (hand.Hand.Score < StandsOn)
            {
                yield return Wait.Seconds(0.35f);
                yield return StartRoutine(Deal(hand, new Card()));
            }
        }

        // True when rounds is 3, 7 and so on: the last round before a shuffle.
        if (rounds % RoundsOfAShoe == RoundsOfAShoe - 1) yield return StartRoutine(ShowYellowCard());
        yield return StartRoutine(TurnUp(dealer, dealer.Cards[1]));
        while (dealer.Hand.Score < StandsOn) yield return StartRoutine(Deal(dealer, new Card()));
        yield return Wait.Seconds(0.8f);
        foreach (var hand in hands) yield return StartRoutine(Settle(hand, dealer.Hand));

        foreach (var hand in hands.Prepend(dealer))
        {
            places.DiscardPile.DiscardHand(hand);
            SoundContainer.Instance.Discard.Play();
            yield return Wait.Seconds(0.5f);
        }

        // Undoes the sideways shift of a split, so that the next round starts from the middle.
        places.PlayerHandsParent.LocalPosition = places.PlayerHandsParent.LocalPosition with { X = 0 };
    }

    IEnumerator<Wait?> Bet(HandView player)
    {
        CameraModeSwitcher.Instance.SwitchToBetMode();
        glow.Show(true);
        yield return Wait.Seconds(1.6f);
        glow.Show(false);
        for (var chips = Game.Chance.Int(2, 8); chips > 0; chips--)
        {
            player.PlaceChip(MakeChip(Game.Chance.Int(ChipValues.Length)));
            yield return Wait.Seconds(0.22f);
        }

        yield return Wait.Seconds(0.6f);
        CameraModeSwitcher.Instance.SwitchToGameMode();
        yield return Wait.Seconds(0.7f);
    }

    IEnumerator<Wait?> Deal(HandView to, Card card, bool faceUp = true)
    {
        to.Hand.AddCard(card);
        to.CreateCard(card, places.ShoePivot, playExitShoe: true);
        SoundContainer.Instance.Deal.Play();
        yield return Wait.Seconds(0.56f);
        // The view just created is expected last in Cards.
        if (faceUp) yield return StartRoutine(TurnUp(to, to.Cards[^1]));
    }

    static IEnumerator<Wait?> TurnUp(HandView hand, CardView card)
    {
        // Card and view are turned separately. The score is written after 0.26 seconds, just past
        // the 0.25 of the flip motion, so it changes once the face is up.
        card.Card.FlipUp();
        card.FlipUp();
        SoundContainer.Instance.FlipUpCard.Play();
        yield return Wait.Seconds(0.26f);
        hand.UpdateScore(hand.Hand.ScoreText);
    }

    IEnumerator<Wait?> Split(List<HandView> hands)
    {
        var (old, made) = (hands[0], MakeHand(new PlayerHand(1), places.PlayerHandsPivots[1]));
        hands.Add(made);
        old.Hand.IsSplit = made.Hand.IsSplit = true;
        // Reducing comes before DuplicateChipStack, so that the second hand gets a copy of the
        // reduced stack.
        old.ReduceChipStackForSplit();
        yield return Wait.Seconds(0.3f);
        SoundContainer.Instance.Split.Play();
        // Shifts the parent back by half the second place's X: with that place at 0.2 the parent
        // goes to -0.1, and the pair lies evenly about the middle if the first place is at 0.
        places.PlayerHandsParent.MoveLocalX(-places.PlayerHandsPivots[1].LocalPosition.X / 2, 0.5f, Ease.OutQuint);
        yield return Wait.Seconds(0.5f);

        made.InsertChipStack(old.DuplicateChipStack());
        yield return Wait.Seconds(0.32f);
        var card = old.Hand.PullOutSecondCard()!;
        made.Hand.AddCard(card);
        made.PullInCard(old.PullOutCard(card));
        yield return Wait.Seconds(0.35f);
        foreach (var hand in hands) hand.UpdateScore(hand.Hand.ScoreText);
    }

    /// <summary>The bet goes to the dealer, or back to the player with as much again.</summary>
    IEnumerator<Wait?> Settle(HandView hand, Hand dealer)
    {
        var bet = hand.ChipStack;
        bet.DisableValueDisplaying();
        // A busted player counts 0 and a busted dealer 1, so the dealer wins if both go over,
        // while a player's 18 beats a busted dealer. At 20 against 20 neither comparison holds,
        // and the bet goes back alone.
        var score = hand.Hand.IsBusted ? 0 : hand.Hand.Score;
        var dealerScore = dealer.IsBusted ? 1 : dealer.Score;
        if (score > dealerScore)
        {
            var won = hand.DuplicateChipStack();
            won.Transform.Position = places.DealerChipsPivot.Position;
            won.MoveLocal(new Vector3(0.043f, 0, 0), 0.45f);
            yield return Wait.Seconds(0.8f);
            Leave(won, places.PlayerChipsPivot);
        }

        (score < dealerScore ? SoundContainer.Instance.ChipsTaken : SoundContainer.Instance.ChipsPushed).Play();
        Leave(bet, score < dealerScore ? places.DealerChipsPivot : places.PlayerChipsPivot);
        yield return Wait.Seconds(0.6f);
    }

    static void Leave(ChipStack chips, Transform to)
    {
        // The new parent comes first, so that moving to local zero means moving to the goal. The
        // stack is destroyed on arrival.
        chips.Transform.SetParent(to);
        chips.MoveLocal(Vector3.Zero, 0.55f, Ease.InOutQuad).Then(chips.Object.Destroy);
    }

    IEnumerator<Wait?> ShowYellowCard()
    {
        places.YellowCard.Position = places.ShoePivot.Position;
        // The start is a world position but the goal a local one, so card and pivot need the same
        // parent; Shuffle gives the card its old parent back.
        places.YellowCard.MoveLocal(places.YellowCardOnTablePivot.LocalPosition, 0.45f);
        yield return Wait.Seconds(0.6f);
    }

    IEnumerator<Wait?> Shuffle()
    {
        var closed = false;
        // Subscribed before the animation starts, so that its end cannot be missed, and removed
        // afterwards so that handlers do not pile up from shuffle to shuffle.
        places.Shuffler.Finished += Close;
        places.DiscardPile.Clear();
        foreach (var cards in places.ShoeCardsObjects) cards.Active = false;
        places.Shuffler.PlayShuffleAnimation();
        yield return Wait.Until(() => closed);
        places.Shuffler.Finished -= Close;

        var yellowHome = places.YellowCard.Parent;
        // As a child of the shuffler, the yellow card travels into the shoe with it.
        places.YellowCard.SetParent(places.Shuffler.YellowCardPosition);
        places.YellowCard.MoveLocal(Vector3.Zero, 0.3f);
        yield return Wait.Seconds(0.31f);

        var home = places.Shuffler.Transform.Parent;
        places.Shuffler.Transform.SetParent(places.ShoeShufflePivot);
        places.Shuffler.MoveLocal(Vector3.Zero, 0.3f);
        yield return Wait.Seconds(0.31f);
        // The shuffler is emptied at the shoe before it goes home, so the cards do not jump back
        // with it.
        places.Shuffler.Clear();
        places.Shuffler.Transform.SetParent(home);
        places.Shuffler.Transform.LocalPosition = Vector3.Zero;
        places.YellowCard.SetParent(yellowHome);
        places.YellowCard.LocalPosition = Vector3.Zero;
        foreach (var cards in places.ShoeCardsObjects) cards.Active = true;

        void Close() => closed = true;
    }

    HandView MakeHand(Hand hand, Transform place)
    {
        var view = pieces.Hand.Copy(place).Get<HandView>()!;
        view.Initialize(hand, settings);
        return view;
    }

    Chip MakeChip(int number)
    {
        // Value and chip are matched by position with an offset of 2: number 0 takes chip 2 and
        // the value 25.
        var chip = pieces.Chips.DynamicChips[number + 2].Copy().Get<Chip>()!;
        chip.Value = ChipValues[number];
        return chip;
    }
}
