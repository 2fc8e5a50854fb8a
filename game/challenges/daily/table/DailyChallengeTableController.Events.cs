/*
 * Translates the events of a challenge into steps for the table's queue. The rules raise their
 * events at once, while most handlers only add an action, which OnUpdate runs later in its turn.
 * Hand views are created immediately instead and kept in hands, where the card events look them
 * up. At the end, OnRewardEarned stores the reward that OnChallengeEnded gives to the closing
 * step.
 */
using System.Numerics;
using Engine;
using Kestrune.Logging;

namespace Blackjack.DailyChallenges;

public sealed partial class DailyChallengeTableController
{
    static SoundContainer Sounds => SoundContainer.Instance;

    static PlayerProfile Profile => BlackjackApplication.Instance.PlayerProfile;

    void Subscribe(DailyChallengeGame played)
    {
        played.NewRoundStarted += OnNewRoundStarted;
        played.HandCreated += OnHandCreated;
        played.CardDealt += OnCardDealt;
        played.FlipUpCard += OnFlipUpCard;
        played.WaitingForPlayerTurn += OnWaitingForPlayerTurn;
        played.DiscardHands += OnDiscardHands;
        played.RoundEnded += OnRoundEnded;
        played.RewardEarned += OnRewardEarned;
        played.ChallengeEnded += OnChallengeEnded;
    }

    /// <summary>
    /// Has to mirror Subscribe: a handler missing here would still hear the previous game after
    /// Disable.
    /// </summary>
    void Unsubscribe(DailyChallengeGame played)
    {
        played.NewRoundStarted -= OnNewRoundStarted;
        played.HandCreated -= OnHandCreated;
        played.CardDealt -= OnCardDealt;
        played.FlipUpCard -= OnFlipUpCard;
        played.WaitingForPlayerTurn -= OnWaitingForPlayerTurn;
        played.DiscardHands -= OnDiscardHands;
        played.RoundEnded -= OnRoundEnded;
        played.RewardEarned -= OnRewardEarned;
        played.ChallengeEnded -= OnChallengeEnded;
    }

    void OnNewRoundStarted(int round)
    {
        hands.Clear();
        // Set when the event arrives, not when its step runs, so leaving asks for confirmation
        // from here on.
        GameInProgress = true;
        AddAction(new DailyChallengeRoundStartedAction(round, ProgressView));
    }

    void OnHandCreated(Hand hand)
    {
        // Not a queued step, because cards may be dealt to this hand before the queue gets that
        // far.
        var view = HandTemplate.Copy(hand.IsPlayerHand ? PlayerHandPivot : DealerHandPivot).Get<HandView>()!;
        view.Object.Name = $"Hand#{hand.Index}";
        view.Transform.LocalPosition = Vector3.Zero;
        view.Initialize(hand, gameSettings);
        hands.Add(hand, view);
    }

    void OnCardDealt(Card card, Hand hand)
    {
        // Without a view the card is skipped on the table, but the rules go on.
        if (ViewOf(hand, "deal card to") is { } view) AddAction(new DealCardAction(card, view, ShoePivot, Sounds.Deal, playExitShoe: false));
    }

    void OnFlipUpCard(Card card, Hand hand, string scoreText)
    {
        if (ViewOf(hand, "flip up card in") is not { } view) return;
        AddAction(new FlipUpCardAction(card, view, scoreText, Sounds.FlipUpCard, hapticFeedbackManager));
        // Queued behind the flip, so the notebook doesn't name the card before it is turned.
        AddAction(new DailyChallengeAddCardToProgressAction(ProgressView, card.Rank, hand.IsPlayerHand));
    }

    void OnWaitingForPlayerTurn() => AddAction(new UpdateUIStateDailyChallengesAction(gameScreen, game!));

    void OnDiscardHands() => AddAction(new DiscardHandsAction(hands.Values, DiscardPile, Sounds.Discard));

    void OnRoundEnded(RoundProgressInfo info) =>
        AddAction(new ShowDailyChallengeRoundResultAction(info, ProgressView, gameScreen, Sounds, hapticFeedbackManager));

    /// <summary>
    /// Creating the reward already saves its chips under the day's receipt; showing them comes
    /// later.
    /// </summary>
    void OnRewardEarned() => reward = new(Profile, dailyChallengeManager.DcReward, ChallengeDay);

    void OnChallengeEnded(ChallengeEndedArgs args)
    {
        WinIsToBeShown = args.Won;
        var firstWin = !args.WonPreviously;
        // A first win settles the receipt, which is dropped once the progress is saved. After a
        // loss or a repeated win the field is cleared, so the closing step has nothing to pay.
        if (args.Won && firstWin) ChallengeReward.SettleReceipt(Profile, dailyChallengeManager.DailyChallengesProgress);
        else reward = null;
        // The ad step is queued first and so has its turn before the ending.
        AddAction(new ShowDcWinAdAction(args.Won, firstWin));
        AddAction(new DailyChallengeEndedAction(args.Won, reward, dailyChallengeManager, this, gameScreen, hapticFeedbackManager));
    }

    HandView? ViewOf(Hand hand, string toDo)
    {
        if (!hands.TryGetValue(hand, out var view)) Log.Error($"[BJ-GAMEPLAY] Trying to {toDo} hand on UI, but this hand is not created on 3D");
        return view;
    }
}
