/*
 * Turns what the game reports into what the player sees. The handlers mainly append steps to
 * gameActions, which plays them later in the order in which the events came. Views of hands are
 * created at once instead and kept in hands, where later handlers look them up by their Hand.
 * Results of hands go through StartGameResultFlow, and stacks of won chips are built here before a
 * step moves them. Subscribe and Unsubscribe attach and detach the same handlers and have to be
 * changed together.
 */
using System.Numerics;
using Engine;
using Kestrune.Logging;

namespace Blackjack;

public sealed partial class BlackjackTableController
{
    static readonly Vector3 SecondWinStack = new(0.0426f, 0.005f, 0);

    /// <summary>An action of the player may cause several events in one call; the steps keep their order.</summary>
    void Subscribe()
    {
        // Call this once for a game: a second call would attach the handlers twice, and one event
        // would then queue its step twice.
        game.WaitingForBet += OnWaitingForBet;
        // Handlers run in the order in which they were added, so the screen leaves the betting
        // state before the first deal begins.
        game.BetPlaced += OnBetPlaced;

        // A separate listener, so that the cards are dealt even when showing the bet fails.
        game.BetPlaced += game.MakeFirstDeal;
        game.HandCreated += OnHandCreated;
        game.CardDealt += OnCardDealt;
        game.FlipUpCard += OnFlipUpCard;
        game.FirstDealEnded += OnFirstDealEnded;
        game.HandSplit += OnHandSplit;
        game.HandBusted += OnHandBusted;
        game.HandWon += OnHandWon;
        game.HandPush += OnHandPush;
        game.Blackjack += OnBlackjack;
        game.HandLost += OnHandLost;
        game.AskForInsurance += OnAskForInsurance;
        game.WaitingForPlayerTurn += OnWaitingForPlayerTurn;
        game.PlayerHandSelected += OnPlayerHandSelected;
        game.ChipsMoved += OnChipsMoved;
        game.ChipsWon += OnChipsWon;
        game.LostInsurance += OnLostInsurance;
        game.WonInsurance += OnWonInsurance;
        game.PlayerCreditUpdate += Game_PlayerCreditUpdated;
        game.DoubleDownBetPlaced += OnDoubleDownBetPlaced;
        game.PeekDealerSecondCard += OnPeekDealerSecondCard;
        game.XpGained += Game_XpGained;
        game.UpdateDealersCards += OnUpdateDealersCards;
        game.GameEnded += OnGameEnded;
        game.MercyMechanic.StatusChanged += OnMercyChanged;
        game.YellowCardReached += OnYellowCardReached;
    }

    /// <summary>
    /// Has to run while game still refers to the object that Subscribe used. A handler that is
    /// added there but forgotten here would keep being called, and would keep this controller in
    /// memory as long as the game lives.
    /// </summary>
    void Unsubscribe()
    {
        game.WaitingForBet -= OnWaitingForBet;
        game.BetPlaced -= OnBetPlaced;
        game.BetPlaced -= game.MakeFirstDeal;
        game.HandCreated -= OnHandCreated;
        game.CardDealt -= OnCardDealt;
        game.FlipUpCard -= OnFlipUpCard;
        game.FirstDealEnded -= OnFirstDealEnded;
        game.HandSplit -= OnHandSplit;
        game.HandBusted -= OnHandBusted;
        game.HandWon -= OnHandWon;
        game.HandPush -= OnHandPush;
        game.Blackjack -= OnBlackjack;
        game.HandLost -= OnHandLost;
        game.AskForInsurance -= OnAskForInsurance;
        game.WaitingForPlayerTurn -= OnWaitingForPlayerTurn;
        game.PlayerHandSelected -= OnPlayerHandSelected;
        game.ChipsMoved -= OnChipsMoved;
        game.ChipsWon -= OnChipsWon;
        game.LostInsurance -= OnLostInsurance;
        game.WonInsurance -= OnWonInsurance;
        game.PlayerCreditUpdate -= Game_PlayerCreditUpdated;
        game.DoubleDownBetPlaced -= OnDoubleDownBetPlaced;
        game.PeekDealerSecondCard -= OnPeekDealerSecondCard;
        game.XpGained -= Game_XpGained;
        game.UpdateDealersCards -= OnUpdateDealersCards;
        game.GameEnded -= OnGameEnded;
        game.MercyMechanic.StatusChanged -= OnMercyChanged;
        game.YellowCardReached -= OnYellowCardReached;
    }

    /// <summary>Also for chips that come from outside the round.</summary>
    public void Game_PlayerCreditUpdated(long added) => gameActions.Add(new UpdatePlayerCreditAction(gameScreen, added));

    /// <inheritdoc cref="Game_PlayerCreditUpdated"/>
    public void Game_XpGained(long xp) => gameActions.Add(new XpGainedAction(gameScreen));

    /// <summary>
    /// The view is made at once, not in the queue, because the events that follow, such as
    /// CardDealt, look it up in hands as they arrive. A hand may be added only once, and EndGame
    /// empties the collection between rounds.
    /// </summary>
    void OnHandCreated(Hand hand)
    {
        // The dealer's hand is no PlayerHand and gets 0, which then serves only for its name. For
        // a player's hand the index also chooses the pivot.
        var index = (hand as PlayerHand)?.Index ?? 0;
        var view = pieces.Hand.Copy(hand.IsPlayerHand ? places.PlayerHandsPivots[index] : places.DealerHandPivot).Get<HandView>()!;
        view.Object.Name = $"Hand#{index}";
        view.Transform.LocalPosition = Vector3.Zero;
        view.Initialize(hand, gameSettings);
        hands.Add(hand, view);
    }

    void OnCardDealt(Card card, Hand hand)
    {
        if (!hands.TryGetValue(hand, out var view)) Log.Error("[BJ-GAMEPLAY] Trying to deal card to hand on UI, but this hand is not created on 3D");
        else gameActions.Add(new DealCardAction(card, view, places.ShoePivot, Sounds.Deal, playExitShoe: true));
    }

    void OnFlipUpCard(Card card, Hand hand, string scoreText)
    {
        if (!hands.TryGetValue(hand, out var view))
        {
            Log.Error("[BJ-GAMEPLAY] Trying to flip up card in hand on UI, but this hand is not created on 3D");
        }
        else
        {
            gameActions.Add(new FlipUpCardAction(card, view, scoreText, Sounds.FlipUpCard, hapticFeedbackManager));
        }
    }

    void OnFirstDealEnded()
    {
        // The ad is queued behind the cards already dealt and before the step that ends the first
        // deal. If adding it fails, that step is still queued.
        if (BlackjackConfig.GetAdCallTiming() == AdCallTiming.FirstDecisionPoint) Safely(() => AddAdActions(CurrentAdConditions()));
        gameActions.Add(new FirstDealEndedAction(game, gameScreen));
    }

    void OnHandSplit(HandSplitArgs args)
    {
        // Both views must exist by now, so HandCreated for the new hand has to come before
        // HandSplit.
        if (!hands.TryGetValue(args.SplitHand, out var splitView) || !hands.TryGetValue(args.NewHand, out var newView))
        {
            Log.Error("[BJ-GAMEPLAY] Trying to split with hand on UI, but this hand is not created on 3D");
            return;
        }

        // The labels change at once, while the split itself waits for its turn in the queue.
        splitView.ChipStack.SetTextLabelSplit();
        newView.ChipStack.SetTextLabelSplit();
        gameActions.Add(new SplitHandAction(this, args, Sounds.Split));
    }

    void OnHandBusted(Hand hand) => StartGameResultFlow(HandState.Busted, 0);

    void OnHandWon(Hand hand, long winnings) => StartGameResultFlow(HandState.Won, winnings);

    void OnHandPush(Hand hand) => StartGameResultFlow(HandState.Push, 0);

    void OnBlackjack(Hand hand, long winnings) => StartGameResultFlow(HandState.Blackjack, winnings);

    void OnHandLost(Hand hand) => StartGameResultFlow(HandState.Lost, 0);

    /// <summary>
    /// Takes only the state and the amount, not the hand. The amount is zero except for a win or a
    /// blackjack.
    /// </summary>
    void StartGameResultFlow(HandState state, long winnings)
    {
        // Hints stop at once, even though the result is shown only after the steps queued before
        // it.
        hintController.CanShowHint = false;
        gameActions.Add(CreateGameResultAction(state, winnings));
    }

    void OnAskForInsurance()
    {
        gameActions.Add(new AskForInsuranceAction(gameScreen, this, hintController));
        hintController.InsuranceHint = true;
    }

    /// <summary>
    /// Being queued, the turn opens for the player only after the earlier steps, such as dealt
    /// cards, have ended or been given up.
    /// </summary>
    void OnWaitingForPlayerTurn(PlayerHand hand) =>
        gameActions.Add(new WaitingForPlayerTurnAction(this, gameScreen, game, gameSettings, hintController));

    void OnPlayerHandSelected(PlayerHand hand) => gameActions.Add(new SelectHandAction(this, hand));

    /// <summary>
    /// The hand needs a view in hands already, as the indexer fails on an unknown key.
    /// </summary>
    void OnChipsMoved(Hand hand, ChipsDestination destination) => gameActions.Add(destination == ChipsDestination.Player
        ? new MoveChipsAction(hands[hand], places.PlayerChipsPivot, Sounds.ChipsPushed)
        : new MoveChipsAction(hands[hand], places.DealerChipsPivot, Sounds.ChipsTaken));

    void OnChipsWon(Hand hand, long value)
    {
        var doubled = hand is PlayerHand { IsDoubleDown: true };
        // For a doubled hand the winnings are shown as two equal stacks: 300 becomes two of 150.
        var winStack = CreateChipStackOfAmount(doubled ? value / 2 : value);
        if (doubled)
        {
            var second = CreateChipStackOfAmount(value / 2);
            // As a child of the first stack the second one travels with it, so a single step moves
            // both. Only the first keeps its label.
            second.Transform.SetParent(winStack.Transform);
            second.Transform.LocalPosition = SecondWinStack;
            second.DisableValueDisplaying();
        }

        gameActions.Add(new WinChipsStackAction(hands[hand], winStack, places.DealerChipsPivot, places.PlayerChipsPivot, hapticFeedbackManager));
    }

    /// <summary>
    /// The result is queued before the chips move, so the player reads it first. The stack is read
    /// now, not when the step runs, so insuranceChipStack must already be set.
    /// </summary>
    void OnLostInsurance()
    {
        StartGameResultFlow(HandState.InsuranceLost, 0);
        gameActions.Add(new MoveChipsAction(insuranceChipStack!, places.DealerChipsPivot, Sounds.ChipsTaken));
    }

    /// <summary>
    /// The winnings are built as a stack now and join the player's insurance stack in one step.
    /// </summary>
    void OnWonInsurance(long value) => gameActions.Add(new WinChipsStackAction(
        insuranceChipStack!, CreateChipStackOfAmount(value), places.DealerChipsPivot, places.PlayerChipsPivot, hapticFeedbackManager));

    void OnDoubleDownBetPlaced(Hand hand)
    {
        var view = hands[hand];
        gameActions.Add(new PlaceDoubleDownChipsAction(view, places.PlayerChipsPivot));
        // The label says double at once, before the added chips have been laid down by the queue.
        view.ChipStack.SetTextLabelDouble();
    }

    void OnPeekDealerSecondCard(Hand hand) => gameActions.Add(new DealerPeekSecondCard(hands[hand]));

    /// <summary>At once, not in the queue: a step that turns a card looks for the one that is there by then.</summary>
    void OnUpdateDealersCards() => GetDealersHandView().UpdateCards();

    void OnMercyChanged(bool active) => gameScreen.DebugShowMercyLed(active);

    void OnYellowCardReached() =>
        gameActions.Add(new YellowCardAppearAction(places.YellowCard, places.ShoePivot, places.YellowCardOnTablePivot));
}
