using Engine;

namespace Blackjack;

/// <summary>The fronts of a deck: thirteen pictures for each suit, from ace to king.</summary>
public sealed class CardFrontSkin(Texture[] hearts, Texture[] diamonds, Texture[] spades, Texture[] clubs)
{
    public Texture? GetTexture(Suit suit, Rank rank) => suit switch
    {
        Suit.Hearts => hearts[(int)rank],
        Suit.Diamonds => diamonds[(int)rank],
        Suit.Spades => spades[(int)rank],
        Suit.Clubs => clubs[(int)rank],
        _ => null,
    };
}
