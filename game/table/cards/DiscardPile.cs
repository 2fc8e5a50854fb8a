using System.Numerics;
using Engine;

namespace Blackjack;

/// <summary>The cards that were played, face down on one pile beside the dealer.</summary>
public sealed class DiscardPile : Component
{
    const float BetweenCards = 0.05f;
    const float CardRise = 0.0022f;

    /// <summary>Degrees by which a card may lie askew.</summary>
    const float Loose = 2.5f;

    /// <summary>The pile stands on end, since it grows along its own z.</summary>
    static readonly Quaternion Flat = Turn.Degrees(-90, 0, 0);

    /// <summary>The pile keeps no more cards than this; later ones vanish as they land.</summary>
    public int MaxCardCount { get; set; } = 30;

    public float DiscardTime { get; set; } = 0.4f;

    /// <summary>All cards of the hand have arrived, and its view is gone.</summary>
    public event Action<HandView>? Discarded;

    public int DiscardedCardsCount => Transform.ChildCount;

    public void DiscardHand(HandView handView)
    {
        handView.PrepareForDiscard();
        var underWay = handView.Cards.Count;
        if (underWay == 0) Finish(handView);
        for (var i = 0; i < handView.Cards.Count; i++)
        {
            var cardView = handView.Cards[i];
            if (!cardView.Card.IsFlippedDown)
            {
                cardView.Card.FlipDown();
                cardView.FlipDown();
            }

            Take(cardView).After(i * BetweenCards).Then(() =>
            {
                Arrive(cardView);
                if (--underWay == 0) Finish(handView);
            });
        }
    }

    /// <summary>Takes the cards away, to be shuffled.</summary>
    public void Clear()
    {
        foreach (var card in Transform.LivingChildren.ToArray()) card.Object.Destroy();
    }

    Tween<Vector3> Take(CardView cardView)
    {
        cardView.Transform.SetParent(Transform);

        // The pile is flat along its height, the cards on it are not.
        cardView.Transform.LocalScale = new(1, 1 / Transform.WorldScale.Z, 1);
        cardView.Transform.Rotation = Quaternion.Identity;
        cardView.TurnLocal(Flat * Turn.Degrees(0, Game.Chance.Between(-Loose, Loose), 0), DiscardTime, Ease.OutQuint);
        var place = Math.Min(DiscardedCardsCount, MaxCardCount) + 1;
        return cardView.MoveLocal(new(0, 0, place * -CardRise), DiscardTime, Ease.OutQuint);
    }

    void Arrive(CardView cardView)
    {
        cardView.IsDiscarded = true;

        // So close together the shadows would only make the edges of the pile dark.
        cardView.BlobShadow.Active = false;
        if (cardView.Transform.SiblingIndex >= MaxCardCount) cardView.Object.Destroy();
    }

    void Finish(HandView handView)
    {
        handView.Object.Destroy();
        Discarded?.Invoke(handView);
    }
}
