/*
 * Yields the subjects one at a time, each joining a picture of a hand or a place to the keys of
 * its title and text.
 */
using Blackjack.Look;
using Engine;
using Platform;

namespace Blackjack;

/// <summary>What the ads on a desktop are about: the game itself.</summary>
static class OwnAds
{
    public static IEnumerable<AdSubject> Subjects(Style style)
    {
        // Runs when the result is enumerated, not when Subjects is called, so a second pass makes
        // new pictures.
        var pictures = new AdPictures(style.Fonts);
        yield return About("Split", pictures.Hand(new(Suit.Spades, Rank.Eight), new(Suit.Hearts, Rank.Eight), dealer: new(Suit.Clubs, Rank.Six)));
        yield return About("Rooms", AdPictures.Place(TableRoom.Terrace.Paint));
        // Six and five make 11, a hand to double against a five.
        yield return About("Double", pictures.Hand(new(Suit.Diamonds, Rank.Six), new(Suit.Clubs, Rank.Five), dealer: new(Suit.Hearts, Rank.Five)));
        yield return About("Daily", AdPictures.Place(DeskArt.Paint));
        yield return About("Stand", pictures.Hand(new(Suit.Hearts, Rank.King), new(Suit.Spades, Rank.Three), dealer: new(Suit.Diamonds, Rank.Five)));
        yield return About("Insurance", pictures.Hand(new(Suit.Clubs, Rank.Queen), new(Suit.Diamonds, Rank.Nine), dealer: new(Suit.Spades, Rank.Ace)));
    }

    /// <summary>
    /// "Split" gives Text/Ad_Split_Title and Text/Ad_Split_Text, so a new name needs both texts.
    /// </summary>
    static AdSubject About(string name, ControlLook picture) => new($"Text/Ad_{name}_Title", $"Text/Ad_{name}_Text", picture);
}
