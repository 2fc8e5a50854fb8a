using System.Numerics;
using Engine;

namespace Blackjack.Look;

/// <summary>What sets one room's table apart: its cloth, its wood and its light.</summary>
public sealed record TableRoom(string Name)
{
    public static readonly TableRoom GardenRoom = new("Garden Room");

    public static readonly TableRoom Library = new("Library")
    {
        Cloth = Color.Hex(0x5A1420),
        Wood = Color.Hex(0xFFE2D0),
        Floor = Color.Hex(0x2E1A14),
        Light = new() { Lamp = new Vector3(1, 0.83f, 0.61f) * 1.24f },
    };

    public static readonly TableRoom Terrace = new("Terrace")
    {
        Cloth = Color.Hex(0x3A2C58),
        Wood = Color.Hex(0xF2E2E4),
        Floor = Color.Hex(0x2A2330),
        Light = new() { Lamp = new Vector3(1, 0.84f, 0.68f) * 1.24f, Ambient = new Vector3(0.74f, 0.62f, 0.76f) * 0.36f },
    };

    public static readonly TableRoom MusicRoom = new("Music Room")
    {
        Cloth = Color.Hex(0x431A44),
        Wood = Color.Hex(0xC8A29A),
        Floor = Color.Hex(0x25141C),
        Light = new() { Lamp = new Vector3(1, 0.82f, 0.62f) * 1.22f, Ambient = new Vector3(0.70f, 0.60f, 0.72f) * 0.33f },
    };

    public static readonly TableRoom Observatory = new("Observatory")
    {
        Cloth = Color.Hex(0x163058),
        Wood = Color.Hex(0xDCD2D0),
        Floor = Color.Hex(0x171A28),
        Light = new() { Lamp = new Vector3(0.98f, 0.88f, 0.74f) * 1.24f, Ambient = new Vector3(0.56f, 0.66f, 0.86f) * 0.38f },
    };

    public static readonly IReadOnlyList<TableRoom> All = [GardenRoom, Library, Terrace, MusicRoom, Observatory];

    public Color Cloth { get; init; } = Color.Hex(0x0C5239);

    public Color Print { get; init; } = Color.Hex(0xDDBF82);

    /// <summary>Tints the walnut.</summary>
    public Color Wood { get; init; } = Color.White;

    public Color Floor { get; init; } = Color.Hex(0x291F1A);

    public TableLight Light { get; init; } = new();
}
