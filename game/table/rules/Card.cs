/*
 * Keeps a suit, a rank and which way up the card lies. The deck fills its shoe with such cards,
 * and the game turns one up only after adding it to a hand, so a hand can hold a card that its
 * visible score leaves out.
 */
using Engine;

/// <summary>A playing card. It starts face down.</summary>
public sealed class Card
{
    public Card(Suit suit, Rank rank)
    {
        Suit = suit;
        Rank = rank;
        IsFlippedDown = true;
    }

    /// <summary>Makes a random card.</summary>
    public Card()
        : this((Suit)RunningGame.Current.Chance.Int(4), (Rank)RunningGame.Current.Chance.Int(13))
    {
    }

    public Suit Suit { get; set; }

    public Rank Rank { get; set; }

    public bool IsFlippedDown { get; set; }

    /// <summary>What the card counts: an ace 1, a face card 10.</summary>
    public int Value => Math.Min((int)Rank + 1, 10);

    public string ShortName => GetShortName(true);

    public string ShortValueName => GetShortName(false);

    public void FlipUp() => IsFlippedDown = false;

    public void FlipDown() => IsFlippedDown = true;

    public string GetShortName(bool includeSuit) => includeSuit ? GetOneLetterShortName() + SuitLetter : GetOneLetterShortName();

    public string GetOneLetterShortName() => Rank.GetOneLetterShortName();

    public override string ToString() => $"{Rank} of {Suit}. Value = {Value}";

    /// <summary>
    /// Taken from the enum name, so renaming a suit changes the short names.
    /// </summary>
    char SuitLetter => char.ToLowerInvariant(Suit.ToString()[0]);
}
