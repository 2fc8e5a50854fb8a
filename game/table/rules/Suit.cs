/// <summary>The four suits.</summary>
public enum Suit
{
    Hearts = 0,
    Diamonds = 1,
    Spades = 2,
    Clubs = 3,
}
