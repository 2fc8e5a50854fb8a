using Engine;

namespace Blackjack.Look;

/// <summary>The notebook's colours. Print is what the game says; pencil is what the player did, red for today and for mistakes.</summary>
static class PageColors
{
    public static readonly Color Print = Color.Hex(0x34322E);
    public static readonly Color FaintPrint = Print.Faded(0.38f);
    public static readonly Color Lines = Color.Hex(0xBFA678);
    public static readonly Color Frame = Color.Hex(0xA98A55);
    public static readonly Color Heads = Color.Hex(0x6E5226);
    public static readonly Color FaintHeads = Heads.Faded(0.45f);
    public static readonly Color BluePencil = Color.Hex(0x254F91);
    public static readonly Color RedPencil = Color.Hex(0xA51F2A);
    public static readonly Color Green = Color.Hex(0x1E5C3D);
    public static readonly Color Wash = Color.Hex(0xC9DCC6);
    public static readonly Color Shadow = Color.Hex(0x2A180C);
}
