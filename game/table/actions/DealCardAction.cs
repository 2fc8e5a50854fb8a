using Engine;
using Kestrune.Sound;

namespace Blackjack;

/// <summary>A card comes out of the shoe and lands in its hand.</summary>
public sealed class DealCardAction(
    Card card, HandView handView, Transform shoe, BaseSoundEffectPlayer soundEffectPlayer, bool playExitShoe) : BlackjackAction
{
    public override void Execute()
    {
        handView.CardDealt += OnCardDealt;
        handView.CreateCard(card, shoe, playExitShoe);
        soundEffectPlayer.Play();
    }

    void OnCardDealt(CardView dealt)
    {
        handView.CardDealt -= OnCardDealt;
        FinishExecution();
    }
}
