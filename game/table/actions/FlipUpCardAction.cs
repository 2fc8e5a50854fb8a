/*
 * Turns a card and updates the score only once it is face up. The score text is fixed when the
 * step is created, not when it runs.
 */
using Kestrune.Sound;

namespace Blackjack;

/// <summary>A card is turned, and its hand counts it.</summary>
public sealed class FlipUpCardAction(
    Card card, HandView handView, string scoreText, BaseSoundEffectPlayer soundEffectPlayer, HapticFeedbackManager haptics) : BlackjackAction
{
    public override void Execute()
    {
        // Throws if the hand has no view of this card.
        var cardView = handView.Cards.First(view => view.Card == card);
        cardView.FlippedUp += OnFlippedUp;
        cardView.FlipUp();
        haptics.Trigger("card_flip");
        soundEffectPlayer.Play();
    }

    void OnFlippedUp(CardView cardView)
    {
        cardView.FlippedUp -= OnFlippedUp;
        FinishAfter(() => handView.UpdateScore(scoreText));
    }
}
