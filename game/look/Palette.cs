/*
 * Holds the colours that the painting classes share, and derives translucent ones from them.
 * Light, Dark and Hairline all go through Faded, so its way of scaling and rounding opacity
 * applies to them too.
 */
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The colours of the card room's controls.</summary>
static class Palette
{
    public static readonly SKColor Ivory = VectorArt.Hex(0xF6F0E1);
    public static readonly SKColor Quiet = VectorArt.Hex(0xB9B3A2);
    public static readonly SKColor OnGold = VectorArt.Hex(0x20160A);

    public static readonly SKColor LightGold = VectorArt.Hex(0xF2D591);
    public static readonly SKColor Gold = VectorArt.Hex(0xD3A650);
    public static readonly SKColor DarkGold = VectorArt.Hex(0xA87A2E);

    public static readonly SKColor Emerald = VectorArt.Hex(0x1F6A49);
    public static readonly SKColor Navy = VectorArt.Hex(0x24407A);
    public static readonly SKColor Wine = VectorArt.Hex(0x7E1F2D);
    public static readonly SKColor Warning = VectorArt.Hex(0xE0796F);
    public static readonly SKColor News = VectorArt.Hex(0xE0483E);

    /// <summary>The gold of bars that fill.</summary>
    public static readonly SKColor[] Filling = [VectorArt.Hex(0xF6DFA4), VectorArt.Hex(0xC4933F)];

    /// <summary>The knobs of switches and sliders.</summary>
    public static readonly SKColor[] Knob = [VectorArt.Hex(0xFBF7EC), VectorArt.Hex(0xDFD6C0)];

    /// <summary>
    /// Lighter colour first, as in the arrays above. Readonly protects only the reference: writing
    /// to an element would change the colour for everyone who uses the array.
    /// </summary>
    public static readonly SKColor[] IdleKnob = [VectorArt.Hex(0xC9C3B2), VectorArt.Hex(0x99947F)];
    public static readonly SKColor[] DeadKnob = [VectorArt.Hex(0x77746A), VectorArt.Hex(0x5E5C54)];

    /// <summary>Letters that shine, from their heads to their feet.</summary>
    public static readonly SKColor[] Shining = [VectorArt.Hex(0xFFF1C9), VectorArt.Hex(0xEBC77C), VectorArt.Hex(0xC8983F)];

    public static SKColor Light(float strength) => SKColors.White.Faded(strength);

    public static SKColor Dark(float strength) => SKColors.Black.Faded(strength);

    /// <summary>
    /// Scales the opacity the colour already has, so fading by 0.9 and then by 0.5 leaves about
    /// 0.45. Adding 0.5 makes the cast round instead of cut: 255 at 0.5 becomes 128. The clamp
    /// keeps a strength below 0 or above 1 from wrapping around in the byte.
    /// </summary>
    public static SKColor Faded(this SKColor color, float strength) =>
        color.WithAlpha((byte)Math.Clamp((color.Alpha * strength) + 0.5f, 0, 255));

    /// <summary>The hairline around everything that stands out from its ground.</summary>
    public static SKColor[] Hairline(float top, float bottom) => [LightGold.Faded(top), DarkGold.Faded(bottom)];
}
