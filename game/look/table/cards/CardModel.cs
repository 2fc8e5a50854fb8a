using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>
/// Cards: a front and a back that close around the middle of the card, so that it turns in place. Lying at the origin the
/// front looks up and its upper edge points away from the player.
/// </summary>
public sealed class CardModel
{
    public const float Width = 0.063f;
    public const float Height = 0.088f;
    public const float Thickness = 0.00042f;

    public static readonly Mesh Front = Half(Matrix4x4.Identity);
    public static readonly Mesh Back = Half(Matrix4x4.CreateRotationZ(MathF.PI));

    internal static readonly Color CutCardColor = Color.Hex(0xDFA934);

    const int Ranks = 13;
    const int PixelWidth = 512;
    const int PixelHeight = 704;

    readonly Texture[] fronts;
    readonly ContactShadows shadows;

    internal CardModel(FontLibrary fonts, ContactShadows shadows)
    {
        this.shadows = shadows;
        fronts = [..
            from suit in Enum.GetValues<Suit>()
            from rank in Enum.GetValues<Rank>()
            select Picture($"Card{suit}{rank}", canvas => CardFace.Paint(canvas, suit, rank, fonts.Face("PlayfairDisplay_700Bold")))];
    }

    public CardBackPictures RegularBack { get; } = new("CardBack", 0x1E3160, 0x14213F);

    public CardBackPictures ChallengeBack { get; } = new("ChallengeCardBack", 0x8A2436, 0x4E101E);

    public Texture FrontPicture(Suit suit, Rank rank) => fronts[((int)suit * Ranks) + (int)rank];

    /// <summary>Cardboard with one of these pictures, for <see cref="Front"/> or <see cref="Back"/>.</summary>
    public static Material Material(Texture picture) => TableMaterials.Card(picture);

    /// <summary>Lies below a card; hide it while the card is in the air.</summary>
    public Piece Shadow() => shadows.OfCard();

    /// <summary>The plain yellow card that tells when to shuffle, lying loose.</summary>
    public IReadOnlyList<Piece> CutCard()
    {
        var yellow = TableMaterials.Painted(CutCardColor, 0.55f, glow: 0.1f);
        return [new(Front, yellow), new(Back, yellow), Shadow()];
    }

    internal static Texture Picture(string name, Action<SKCanvas> paint) =>
        new(name, PixelWidth, PixelHeight, canvas =>
        {
            canvas.Scale(PixelWidth / CardFace.Width, PixelHeight / CardFace.Height);
            paint(canvas);
        }, TextureUse.SmallSurface);

    // The paper of both pictures reaches their upper edge, where the sides of the card take their colour from.
    static Mesh Half(Matrix4x4 place) => new MeshBuilder { Place = place }
        .Slab(
            MeshBuilder.RoundedRectangle(Width, Height, 0.0036f, steps: 4),
            0, Thickness / 2, 0.00018f, new(0.5f, 0.004f), bow: 0.0005f, closed: false)
        .ToMesh();
}
