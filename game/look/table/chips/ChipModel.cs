using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>Chips: 40 mm across, standing on the origin.</summary>
public sealed class ChipModel
{
    public const float Radius = 0.020f;
    public const float Height = 0.0035f;

    /// <summary>How many looks there are: ten bodies, each with an ivory, a black and a gold centre.</summary>
    public const int Looks = ChipLook.Count;

    public static readonly Mesh Shape = MakeShape();

    const int Steps = 36;

    // The face takes the upper part of the picture, the edge the strip below it.
    const float FaceShare = ChipFace.Size / (float)(ChipFace.Size + ChipFace.EdgeHeight);

    readonly Dictionary<(int Look, long Value), Texture> pictures = [];
    readonly FontLibrary fonts;
    readonly ContactShadows shadows;

    internal ChipModel(FontLibrary fonts, ContactShadows shadows)
    {
        this.fonts = fonts;
        this.shadows = shadows;
    }

    /// <summary>A chip's picture with its value printed on it.</summary>
    public Texture Picture(int look, long value)
    {
        if (pictures.TryGetValue((look, value), out var known)) return known;
        var label = ChipLabel.For(value);
        return pictures[(look, value)] = new($"Chip{look}-{label}", ChipFace.Size, ChipFace.Size + ChipFace.EdgeHeight,
            canvas => ChipFace.Paint(canvas, ChipLook.Of(look), label, fonts.Face("Montserrat_800ExtraBold")), TextureUse.SmallSurface);
    }

    public Material Material(int look, long value) => TableMaterials.Chip(Picture(look, value));

    /// <summary>Lies below one chip or a whole stack.</summary>
    public Piece Shadow() => shadows.OfChips();

    static Mesh MakeShape()
    {
        const float r = Radius, h = Height, sunk = 0.00012f;
        return new MeshBuilder()
            .Lathe([new(0, h - sunk), new(0.01325f, h - sunk), new(0.01325f, h - sunk), new(0.0136f, h), new(0.0136f, h),
                new(r - 0.00055f, h), new(r - 0.00016f, h - 0.00016f), new(r, h - 0.00055f)], Steps, OnFace)
            .Lathe([new(r, h - 0.00055f), new(r, 0.0003f)], Steps, OnEdge)
            .Lathe([new(r, 0.0003f), new(r - 0.0003f, 0), new(r - 0.0003f, 0), new(0, 0)], Steps, OnFace)
            .ToMesh();

        static Vector2 OnFace(Vector3 position, float along, float across) =>
            (new Vector2(position.X, position.Z) / Radius * 0.499f * new Vector2(1, FaceShare)) + new Vector2(0.5f, 0.5f * FaceShare);

        static Vector2 OnEdge(Vector3 position, float along, float across) => new(along, (FaceShare + 1) / 2);
    }
}
