using Blackjack.Look;
using Engine;

namespace Blackjack;

/// <summary>Has the next cards of the shoe painted ahead, since painting one takes a good part of a frame.</summary>
public sealed class ComingCards(RegularGameMode mode, CardModel model) : Component
{
    const int Ahead = 6;

    readonly RegularGameMode mode = mode;
    readonly CardModel model = model;
    Card? next;

    protected override void OnUpdate()
    {
        // No painting while cards fly and the view moves: the processors are busy enough then.
        if (BlackjackTableController.Instance is { WaitingForBet: false, WaitingForPlayerTurn: false }) return;
        if (mode.Game?.Deck?.Cards is not [var first, ..] cards || ReferenceEquals(first, next)) return;
        next = first;
        Game.Graphics.Expect(cards.Take(Ahead).Select(Picture));
    }

    Texture Picture(Card card) => model.FrontPicture(card.Suit, card.Rank);
}
