using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>
/// The shoe: walnut cheeks with brass on them, the cards leaning inside. It stands on the origin with its mouth towards the
/// player; turn it to the middle of the table.
/// </summary>
public sealed class ShoeModel
{
    // The shapes below are drawn a little too large, and scaled down by this.
    internal const float Scale = 0.86f;

    // Side views, as (towards the player, up).
    static readonly Vector2[] Cheek =
        [new(-0.088f, 0.002f), new(0.064f, 0.002f), new(0.064f, 0.016f), new(0.014f, 0.070f), new(-0.080f, 0.070f), new(-0.088f, 0.064f)];
    static readonly Vector2[] CheekTop = [new(-0.078f, 0.0702f), new(0.0098f, 0.0702f), new(0.0098f, 0.0708f), new(-0.078f, 0.0708f)];
    static readonly Vector2[] BackBlock = [new(-0.086f, 0.002f), new(-0.030f, 0.002f), new(-0.050f, 0.060f), new(-0.086f, 0.060f)];
    static readonly Vector2[] Lip = [new(0.0600f, 0.002f), new(0.0665f, 0.002f), new(0.0655f, 0.0125f), new(0.0540f, 0.0262f), new(0.0505f, 0.0235f)];
    static readonly Vector2[] LipLine = [new(0.0665f, 0.0060f), new(0.0670f, 0.0060f), new(0.0668f, 0.0076f), new(0.0664f, 0.0076f)];
    static readonly Vector2[] Base = [new(-0.086f, 0.001f), new(0.070f, 0.001f), new(0.070f, 0.005f), new(-0.086f, 0.008f)];

    static readonly Vector2[] Knob =
    [
        new(0, 0.0665f), new(0.0040f, 0.0663f), new(0.0056f, 0.0652f), new(0.0060f, 0.0636f),
        new(0.0052f, 0.0618f), new(0.0036f, 0.0606f), new(0.0036f, 0.0598f),
    ];

    // The cards: the next one shows its back on the slope from the foot to the head.
    static readonly Vector2 Foot = new(0.058f, 0.010f);
    static readonly Vector2 Head = new(0.018f, 0.058f);
    static readonly Vector2 Depth = new(-0.062f, 0);
    const float HalfWidth = 0.044f;

    internal ShoeModel(TableMaterials materials, ContactShadows shadows, Texture cardBack)
    {
        Box =
        [
            new(Woodwork(), materials.Wood()),
            new(Brasswork(), materials.Brass()),
            new(Builder().Bar(Base, -0.047f, 0.047f, 0.0008f).ToMesh(), TableMaterials.Painted(Color.Hex(0x131213), 0.3f)),
            shadows.OfBox(0.155f * Scale, 0.225f * Scale, 0.95f),
        ];

        var deck = Builder().Bar([Foot, Head, Head + Depth, Foot + Depth], -HalfWidth, HalfWidth, 0.0002f);
        Next = new(NextCard(), TableMaterials.Card(cardBack));
        CutCard = new(MakeCutCard(0.55f), TableMaterials.Painted(CardModel.CutCardColor, 0.55f, glow: 0.35f));
        Deck =
        [
            new(deck.ToMesh(), TableMaterials.Painted(Color.Hex(0xF2EBD6), 0.7f)),
            new(EdgesFromAbove(), TableMaterials.Card(SurfaceArt.CardEdges())),
        ];
    }

    public IReadOnlyList<Piece> Box { get; }

    public IReadOnlyList<Piece> Deck { get; }

    /// <summary>The yellow card among the others.</summary>
    public Piece CutCard { get; }

    /// <summary>The back of the next card, which wears the design of the game's cards.</summary>
    public Piece Next { get; }

    static MeshBuilder Builder() => new() { Place = Matrix4x4.CreateScale(Scale) };

    static Mesh Woodwork()
    {
        var wood = Builder();
        foreach (var side in new[] { -0.0505f, 0.0505f }) wood.Bar(Cheek, side - 0.0035f, side + 0.0035f, 0.0008f, 0.20f);
        return wood.Bar(BackBlock, -0.0468f, 0.0468f, 0.001f, 0.22f).Bar(Lip, -0.047f, 0.047f, 0.001f, 0.22f).ToMesh();
    }

    static Mesh Brasswork()
    {
        var brass = Builder();
        foreach (var side in new[] { -0.0505f, 0.0505f }) brass.Bar(CheekTop, side - 0.0012f, side + 0.0012f, 0.0002f);
        brass.Bar(LipLine, -0.0468f, 0.0468f, 0.0002f);
        brass.Place = Matrix4x4.CreateTranslation(0, 0, -0.068f) * brass.Place;
        return brass.Lathe(Knob, 20, (_, _, _) => new(0.5f)).ToMesh();
    }

    static Mesh NextCard()
    {
        var off = Vector3.Normalize(new(0, Foot.X - Head.X, Head.Y - Foot.Y)) * 0.0006f;

        // Cards lie on their long side in a shoe.
        return Builder().Sheet(
            new Vector3(-HalfWidth, Foot.Y, Foot.X) + off, new Vector3(-HalfWidth, Head.Y, Head.X) + off,
            new Vector3(HalfWidth, Head.Y, Head.X) + off, new Vector3(HalfWidth, Foot.Y, Foot.X) + off).ToMesh();
    }

    static Mesh EdgesFromAbove()
    {
        var (front, back, y) = (Head.X, Head.X + Depth.X, Head.Y + 0.0003f);
        return Builder().Sheet(new(-HalfWidth, y, back), new(HalfWidth, y, back), new(HalfWidth, y, front), new(-HalfWidth, y, front)).ToMesh();
    }

    static Mesh MakeCutCard(float depth)
    {
        var z = Head.X + (Depth.X * depth);
        return Builder()
            .Bar(
                [new(z + 0.004f, 0.050f), new(z + 0.0055f, 0.050f), new(z - 0.001f, 0.0632f), new(z - 0.0025f, 0.0632f)],
                -HalfWidth, HalfWidth, 0.0003f)
            .ToMesh();
    }
}
