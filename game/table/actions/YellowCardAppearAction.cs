using Engine;
using KestRune;

namespace Blackjack;

/// <summary>The card that ends the shoe comes out and lies on the table until the cards are shuffled.</summary>
public sealed class YellowCardAppearAction(Transform yellowCard, Transform shoePosition, Transform yellowCardFinalPosition) : BlackjackAction
{
    const float AnimationTime = 0.45f;

    public override void Execute()
    {
        SDK.Analytics.LogEvent("Yellow_Card_Shown");
        yellowCard.Position = shoePosition.Position;
        var place = yellowCardFinalPosition.LocalPosition;
        yellowCard.MoveLocal(place, AnimationTime).Then(FinishExecution);

        // It stays above the dealer's cards on its way.
        yellowCard.MoveLocalY(place.Y, AnimationTime, Ease.In).From(yellowCard.LocalPosition.Y);
    }
}
