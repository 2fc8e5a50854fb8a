using Engine;

namespace Blackjack.Look;

/// <summary>What is the same in every room. It is made once a game, so that a change of tables paints only what is new.</summary>
sealed class SharedArt
{
    static readonly PerGame<SharedArt> current = new(() => new SharedArt(RunningGame.Current.Style.Fonts));

    SharedArt(FontLibrary fonts)
    {
        Cards = new(fonts, Shadows);
        Chips = new(fonts, Shadows);
    }

    public static SharedArt Current => current.Value;

    public Texture Weave { get; } = SurfaceArt.Weave();

    public Texture Nap { get; } = SurfaceArt.Nap();

    public Texture Walnut { get; } = SurfaceArt.Walnut();

    public ContactShadows Shadows { get; } = new();

    public CardModel Cards { get; }

    public ChipModel Chips { get; }

    /// <summary>What the first view shows and takes long to paint.</summary>
    public IEnumerable<Texture> FirstPictures => [Weave, Nap, Walnut, Cards.RegularBack.OnCards, .. Shadows.Pictures];
}
