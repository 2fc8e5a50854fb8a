using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>The table itself. The origin is the middle of the place where cards are played.</summary>
static class TableModel
{
    static readonly MeshBuilder.OutlinePoint[] Edge = MeshBuilder.RoundedRectangle(0.850f, 0.423f, 0.17f, steps: 24, new(0, -0.0245f));

    // Outwards and up: from the cloth over the wood and down its far side.
    static readonly Vector2[] Rail =
    [
        new(0.0018f, -0.002f), new(0.0022f, 0.0040f), new(0.0040f, 0.0068f), new(0.0075f, 0.0088f), new(0.014f, 0.0104f), new(0.024f, 0.0116f),
        new(0.036f, 0.0118f), new(0.048f, 0.0102f), new(0.057f, 0.0064f), new(0.0625f, -0.001f), new(0.0640f, -0.010f), new(0.0635f, -0.030f),
    ];

    static readonly Vector2[] Bead =
    [
        new(-0.0016f, -0.0004f), new(-0.0014f, 0.0010f), new(-0.0006f, 0.0019f), new(0.0006f, 0.0022f), new(0.0016f, 0.0018f), new(0.0020f, 0.0004f),
    ];

    static readonly Vector2[] Inlay = [new(0.0168f, 0.0106f), new(0.0172f, 0.01125f), new(0.0186f, 0.01145f), new(0.0190f, 0.0112f)];

    /// <summary>Rail, brass, floor, cloth, the soft darkness along the rail, what is seen of the room, and the border if there is one.</summary>
    public static IReadOnlyList<Piece> Pieces(TableMaterials materials, TableRoom room)
    {
        const float wholeTilesAround = 4;
        var rail = new MeshBuilder().Sweep(Edge, Rail, (_, along, across) => new(along * wholeTilesAround, 0.05f + (across * 0.9f)));
        var brass = new MeshBuilder().Sweep(Edge, Bead, Nowhere).Sweep(Edge, Inlay, Nowhere);

        // Only around the table: what lies below the cloth would be painted for nothing.
        var floor = new MeshBuilder().Sweep(Edge, [Rail[^1], new(2.5f, Rail[^1].Y)], Nowhere);
        var shade = new MeshBuilder().Sweep(Edge, [new(-0.016f, 0.0003f), new(0.001f, 0.0003f)], (_, along, across) => new(along, across));
        List<Piece> pieces =
        [
            new(rail.ToMesh(), materials.Wood(0.24f, 0.95f)),
            new(brass.ToMesh(), materials.Brass()),
            new(floor.ToMesh(), TableMaterials.Painted(room.Floor, 0.9f)),
            new(Cloth(), materials.Cloth()),
            new(shade.ToMesh(), TableMaterials.Shade(SurfaceArt.RimShade())),
            RoomView.Behind(room),
        ];
        if (room.Border != null) pieces.Add(new(Border(), materials.Print(ClothBorder.Picture(room, room.Border))));
        return pieces;
    }

    static Mesh Border()
    {
        // So close to the rail that no score stands on it.
        const float fromRail = 0.004f, height = 0.008f, patternsAround = 141;
        return new MeshBuilder()
            .Sweep(Edge, [new(-fromRail - height, 0.0002f), new(-fromRail, 0.0002f)], (_, along, across) => new(along * patternsAround, across))
            .ToMesh();
    }

    static Vector2 Nowhere(Vector3 position, float along, float across) => new(0.5f);

    // Reaches a little below the brass.
    static Mesh Cloth()
    {
        var builder = new MeshBuilder();
        var corners = Edge.Select(point => point.Position + (point.Outward * 0.001f))
            .Select(place => builder.Corner(new(place.X, 0, place.Y), Vector3.UnitY, new(0.5f))).ToArray();
        for (var i = 1; i < corners.Length - 1; i++) builder.Triangle(corners[0], corners[i + 1], corners[i]);
        return builder.ToMesh();
    }
}
