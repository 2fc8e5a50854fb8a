using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>Everything that makes up the card table of one room: shapes, materials and pictures, ready to be put into the scene.</summary>
public sealed class TableArt
{
    readonly FontLibrary fonts;
    readonly TableMaterials materials;
    readonly SharedArt shared = SharedArt.Current;

    public TableArt(FontLibrary fonts, TableRoom room)
    {
        this.fonts = fonts;
        Room = room;
        materials = new(room);
        Rules = new(fonts, materials);
        Ring = new(materials);
        Shoe = new(materials, shared.Shadows, Cards.RegularBack.OnCards);
        Table = TableModel.Pieces(materials, room);
        Tray = MakeTray();
    }

    public TableRoom Room { get; }

    public CardModel Cards => shared.Cards;

    public ChipModel Chips => shared.Chips;

    public RulesPrint Rules { get; }

    public BetRing Ring { get; }

    public ShoeModel Shoe { get; }

    /// <summary>Rail, brass, floor, cloth, the soft darkness along the rail, what is seen of the room, and the border if there is one.</summary>
    public IReadOnlyList<Piece> Table { get; }

    public Material Cloth => Table[3].Material;

    /// <summary>For the played cards, which lie on it from <see cref="TrayHeight"/> up.</summary>
    public IReadOnlyList<Piece> Tray { get; }

    public const float TrayHeight = 0.0056f;

    /// <summary>The plate of a score, or the smaller one of a bet.</summary>
    public Plate Plate(bool small = false) => new(fonts.Face("Montserrat_700Bold"), shared.Shadows, small ? 0.0125f : 0.0165f);

    IReadOnlyList<Piece> MakeTray()
    {
        var wood = new MeshBuilder().Slab(MeshBuilder.RoundedRectangle(0.077f, 0.102f, 0.006f, steps: 4), 0, 0.0055f, 0.0012f, new(0.3f, 0.5f));
        var line = new MeshBuilder().Sweep(MeshBuilder.RoundedRectangle(0.0704f, 0.0954f, 0.0045f, steps: 4),
            [new(0, 0.0054f), new(0.0003f, 0.0059f), new(0.0011f, 0.0059f), new(0.0014f, 0.0054f)], (_, _, _) => new Vector2(0.5f));
        return
        [
            new(wood.ToMesh(), materials.Wood(0.32f, 0.8f)),
            new(line.ToMesh(), materials.Brass()),
            shared.Shadows.OfBox(0.118f, 0.146f, 0.85f),
        ];
    }
}
