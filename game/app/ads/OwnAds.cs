using Blackjack.Look;
using Engine;
using Platform;

namespace Blackjack;

/// <summary>What the ads on a desktop are about: the game itself.</summary>
static class OwnAds
{
    public static IEnumerable<AdSubject> Subjects(Style style)
    {
        var pictures = new AdPictures(style.Fonts);
        yield return About("Split", pictures.Hand(new(2, 7), new(0, 7), dealer: new(3, 5)));
        yield return About("Rooms", AdPictures.Place(TerraceArt.Paint));
        yield return About("Double", pictures.Hand(new(1, 5), new(3, 4), dealer: new(0, 4)));
        yield return About("Daily", AdPictures.Place(DeskArt.Paint));
        yield return About("Stand", pictures.Hand(new(0, 12), new(2, 2), dealer: new(1, 4)));
        yield return About("Insurance", pictures.Hand(new(3, 11), new(1, 8), dealer: new(2, 0)));
    }

    static AdSubject About(string name, ControlLook picture) => new($"Text/Ad_{name}_Title", $"Text/Ad_{name}_Text", picture);
}
