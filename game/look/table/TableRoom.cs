using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>What sets one room's table apart: its cloth, its wood and its light.</summary>
public sealed record TableRoom(string Name)
{
    public static readonly TableRoom GardenRoom = new("GardenRoom");

    public static readonly TableRoom Library = new("Library")
    {
        Cloth = Color.Hex(0x5A1420),
        Wood = Color.Hex(0xFFBE9C),
        Floor = Color.Hex(0x2E1A14),
        Border = ClothBorder.Meander,
        View = RoomView.Library,
        Picture = LibraryArt.Paint,
        Light = new() { Lamp = new Vector3(1, 0.83f, 0.61f) * 1.24f },
    };

    public static readonly TableRoom Terrace = new("Terrace")
    {
        Cloth = Color.Hex(0x0E4450),
        Wood = Color.Hex(0xFFF2D2),
        Floor = Color.Hex(0x2A2330),
        Metal = Color.Hex(0xD98A5E),
        Border = ClothBorder.Waves,
        View = RoomView.Terrace,
        Picture = TerraceArt.Paint,
        Light = new() { Lamp = new Vector3(1, 0.84f, 0.68f) * 1.24f, Ambient = new Vector3(0.74f, 0.62f, 0.76f) * 0.36f },
    };

    public static readonly TableRoom MusicRoom = new("MusicRoom")
    {
        Cloth = Color.Hex(0x431A44),
        Wood = Color.Hex(0xC47E74),
        Floor = Color.Hex(0x25141C),
        Border = ClothBorder.Scrolls,
        View = RoomView.MusicRoom,
        Picture = MusicRoomArt.Paint,
        Light = new() { Lamp = new Vector3(1, 0.82f, 0.62f) * 1.22f, Ambient = new Vector3(0.70f, 0.60f, 0.72f) * 0.33f },
    };

    public static readonly TableRoom Observatory = new("Observatory")
    {
        Cloth = Color.Hex(0x163058),
        Wood = Color.Hex(0x9A9CA8),
        Floor = Color.Hex(0x171A28),
        Metal = Color.Hex(0xC9CDD2),
        Border = ClothBorder.Stars,
        View = RoomView.Observatory,
        Picture = ObservatoryArt.Paint,
        Light = new() { Lamp = new Vector3(0.98f, 0.88f, 0.74f) * 1.24f, Ambient = new Vector3(0.56f, 0.66f, 0.86f) * 0.38f },
    };

    public static readonly IReadOnlyList<TableRoom> All = [GardenRoom, Library, Terrace, MusicRoom, Observatory];

    /// <summary>The room in which a table stands; the first one for a name that is not known.</summary>
    public static TableRoom Of(string environmentId) => All.FirstOrDefault(room => room.Name == environmentId) ?? GardenRoom;

    public Color Cloth { get; init; } = Color.Hex(0x0C5239);

    public Color Print { get; init; } = Color.Hex(0xDDBF82);

    /// <summary>Tints the walnut.</summary>
    public Color Wood { get; init; } = Color.White;

    /// <summary>The colour of the metal: brass in most rooms.</summary>
    public Color Metal { get; init; } = Color.Hex(0xDBA354);

    public Color Floor { get; init; } = Color.Hex(0x291F1A);

    /// <summary>What is printed along the rail, if anything.</summary>
    internal Action<SKCanvas>? Border { get; init; }

    internal Action<SKCanvas> View { get; init; } = RoomView.Garden;

    /// <summary>Paints the room, given the colour of its cloth.</summary>
    internal Action<Brush, Hue> Picture { private get; init; } = GardenRoomArt.Paint;

    public TableLight Light { get; init; } = new();

    /// <summary>The whole room, as the lobby shows it.</summary>
    internal void Paint(Brush brush) => Picture(brush, (SKColor)Cloth);
}
