using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>Soft darkness just below things, a little towards the player and away from the lamp. It makes them lie on the table.</summary>
sealed class ContactShadows
{
    // Far enough above the cloth for the depth buffer to tell the two apart.
    const float Lift = 0.0004f;

    // The blur reaches beyond the thing, by as much as the dark shape leaves free in its picture.
    static readonly Mesh BelowCard = Flat(new(0.0008f, -0.0003f, 0.0012f), CardModel.Width * 128 / 104, CardModel.Height * 128 / 108);
    static readonly Mesh BelowChips = Flat(new(0, Lift, 0), 0.0582f, 0.0582f);

    readonly Texture card = SurfaceArt.Shadow("CardShadow", 104, 108, 14, 7);
    readonly Texture round = SurfaceArt.Shadow("ChipShadow", 88, 88, 88, 14);
    readonly Texture box = SurfaceArt.Shadow("BoxShadow", 92, 92, 14, 15);

    public IEnumerable<Texture> Pictures => [card, round, box];

    /// <summary>Below a card whose middle is at the origin; it also falls on the card beneath.</summary>
    public Piece OfCard() => new(BelowCard, TableMaterials.Shadow(card, 0.62f));

    /// <summary>Below a chip or a stack that stands on the cloth at the origin.</summary>
    public Piece OfChips() => new(BelowChips, TableMaterials.Shadow(round, 0.85f));

    public Piece OfBox(float width, float depth, float strength, Vector3 off = default) =>
        new(Flat(off + new Vector3(0, Lift, 0), width, depth), TableMaterials.Shadow(box, strength));

    static Mesh Flat(Vector3 place, float width, float depth) =>
        new MeshBuilder { Place = Matrix4x4.CreateTranslation(place) }.Plane(width, depth).ToMesh();
}
