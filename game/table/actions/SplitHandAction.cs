/*
 * Splits a hand as a chain of events, where each handler unsubscribes itself and starts the next
 * move: reduce the bet, move the hands apart, bring in a copy of the bet, pull the card over,
 * update both scores. An event that never comes leaves the chain standing at that point.
 */
using Kestrune.Sound;

namespace Blackjack;

/// <summary>One hand becomes two: the hands move apart, then a copy of the bet and one of the cards go over.</summary>
public sealed class SplitHandAction : BlackjackAction
{
    readonly BlackjackTableController table;
    readonly HandSplitArgs handSplitArgs;
    readonly HandView splitHandView;
    readonly HandView newHandView;
    readonly BaseSoundEffectPlayer soundEffectPlayer;
    /// <summary>
    /// Set when the card is pulled out and read once the chips have arrived, so those two handlers
    /// must keep their order.
    /// </summary>
    CardView? cardViewToPullIn;

    public SplitHandAction(BlackjackTableController table, HandSplitArgs handSplitArgs, BaseSoundEffectPlayer soundEffectPlayer)
    {
        this.table = table;
        this.handSplitArgs = handSplitArgs;
        this.soundEffectPlayer = soundEffectPlayer;
        // Looked up on creation, so the table must have views for both hands by then.
        splitHandView = table.GetHandView(handSplitArgs.SplitHand)!;
        newHandView = table.GetHandView(handSplitArgs.NewHand)!;
    }

    public override void Execute()
    {
        splitHandView.ChipStackReduced += OnChipStackReduced;
        splitHandView.ReduceChipStackForSplit();
    }

    void OnChipStackReduced()
    {
        splitHandView.ChipStackReduced -= OnChipStackReduced;
        table.HandsParentMoved += OnHandsParentMoved;
        table.MoveHandsOnSplit();
        soundEffectPlayer.Play();
    }

    void OnHandsParentMoved()
    {
        table.HandsParentMoved -= OnHandsParentMoved;
        cardViewToPullIn = splitHandView.PullOutCard(handSplitArgs.PulledCard);
        newHandView.ChipStackInsert += OnChipStackInsert;
        // The bet was reduced at the start, so the copy is made from the reduced stack.
        newHandView.InsertChipStack(splitHandView.DuplicateChipStack());
    }

    void OnChipStackInsert()
    {
        newHandView.ChipStackInsert -= OnChipStackInsert;
        newHandView.CardPulledIn += OnCardPulledIn;
        newHandView.PullInCard(cardViewToPullIn!);
    }

    void OnCardPulledIn(CardView pulledIn)
    {
        newHandView.CardPulledIn -= OnCardPulledIn;
        FinishAfter(
            () => splitHandView.UpdateScore(handSplitArgs.SplitHandScore),
            () => newHandView.UpdateScore(handSplitArgs.NewHandScore));
    }
}
