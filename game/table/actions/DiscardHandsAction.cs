using Kestrune.Sound;

namespace Blackjack;

/// <summary>The hands go to the discard pile, one after the other.</summary>
public sealed class DiscardHandsAction(
    IEnumerable<HandView> hands, DiscardPile discardPile, BaseSoundEffectPlayer soundEffectPlayer) : BlackjackAction
{
    // A copy: by the time of this step the table has the hands of the next round.
    readonly Queue<HandView> hands = new(hands);

    public override void Execute()
    {
        discardPile.Discarded -= OnDiscarded;
        if (hands.TryDequeue(out var next))
        {
            discardPile.Discarded += OnDiscarded;
            discardPile.DiscardHand(next);
        }
        else
        {
            FinishExecution();
        }
        soundEffectPlayer.Play();
    }

    void OnDiscarded(HandView discarded) => Execute();
}
