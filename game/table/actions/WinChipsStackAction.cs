/*
 * Pays out in two legs joined by tween callbacks: Execute slides the winnings from the dealer to a
 * place beside the bet, then GoToPlayer sends both stacks to the player's pivot, where they are
 * destroyed. The bet's stack is kept in a field between the legs.
 */
using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>The dealer pays beside the bet, and both stacks go to the player.</summary>
public sealed class WinChipsStackAction : BlackjackAction
{
    const float AnimationTime = 0.45f;
    static readonly Vector3 BesideTheBet = new(0.0177f, 0.0089f, 0);

    readonly HandView? handView;
    readonly ChipStack winStack;
    readonly Transform dealersPivot;
    readonly Transform playersPivot;
    readonly HapticFeedbackManager hapticManager;
    /// <summary>
    /// Null until Execute if the action was built from a hand; GoToPlayer relies on Execute having
    /// filled it.
    /// </summary>
    ChipStack? stack;

    public WinChipsStackAction(
        ChipStack stack, ChipStack winStack, Transform dealersPivot, Transform playersPivot, HapticFeedbackManager hapticManager)
        : this(winStack, dealersPivot, playersPivot, hapticManager) => this.stack = stack;

    /// <summary>Uses whichever stack the hand has when the step runs.</summary>
    public WinChipsStackAction(
        HandView handView, ChipStack winStack, Transform dealersPivot, Transform playersPivot, HapticFeedbackManager hapticManager)
        : this(winStack, dealersPivot, playersPivot, hapticManager) => this.handView = handView;

    WinChipsStackAction(ChipStack winStack, Transform dealersPivot, Transform playersPivot, HapticFeedbackManager hapticManager)
    {
        this.winStack = winStack;
        this.dealersPivot = dealersPivot;
        this.playersPivot = playersPivot;
        this.hapticManager = hapticManager;
    }

    public override void Execute()
    {
        // HandView.InsertChipStack can replace a hand's stack after this action was built, so the
        // hand is asked only now.
        var bet = stack = handView?.ChipStack ?? stack!;
        winStack.DisableValueDisplaying();
        foreach (var shown in bet.Object.GetBelow<ChipStack>()) shown.DisableValueDisplaying();

        winStack.Transform.SetParent(dealersPivot, keepPlace: false);
        winStack.Transform.LocalPosition = Vector3.Zero;
        // Under the bet's own parent both stacks share one local space, so the target can be
        // counted from the bet's LocalPosition.
        winStack.Transform.SetParent(bet.Transform.Parent);
        winStack.MoveLocal(bet.Transform.LocalPosition + BesideTheBet, AnimationTime).Then(GoToPlayer);
        hapticManager.Trigger("chips_move");
    }

    void GoToPlayer()
    {
        Go(stack!);
        // Both moves start together and last 0.45 s, so waiting for the winnings alone is enough.
        Go(winStack).Then(() => FinishAfter(() => hapticManager.Trigger("chips_won")));
        hapticManager.Trigger("chips_move");
        SoundContainer.Instance.ChipsPushed.Play();
    }

    Tween Go(ChipStack chips)
    {
        chips.Transform.SetParent(playersPivot);
        return chips.MoveLocal(Vector3.Zero, AnimationTime).Then(chips.Object.Destroy);
    }
}
