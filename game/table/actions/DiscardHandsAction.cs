using Kestrune.Sound;

namespace Blackjack;

/// <summary>The hands go to the discard pile, one after the other.</summary>
public sealed class DiscardHandsAction : BlackjackAction
{
    readonly DiscardPile discardPile;
    readonly Queue<HandView> hands;
    readonly BaseSoundEffectPlayer soundEffectPlayer;

    public DiscardHandsAction(IEnumerable<HandView> hands, DiscardPile discardPile, BaseSoundEffectPlayer soundEffectPlayer)
    {
        this.discardPile = discardPile;
        this.soundEffectPlayer = soundEffectPlayer;
        this.hands = new(hands);
        discardPile.Discarded += OnDiscarded;
    }

    public override void Execute()
    {
        if (hands.TryDequeue(out var next))
        {
            discardPile.DiscardHand(next);
        }
        else
        {
            discardPile.Discarded -= OnDiscarded;
            FinishExecution();
        }

        soundEffectPlayer.Play();
    }

    void OnDiscarded(HandView discarded) => Execute();
}
