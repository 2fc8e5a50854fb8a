using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>A colour as it stands on the screen, with straight (not premultiplied) alpha.</summary>
public readonly record struct Color(byte Red, byte Green, byte Blue, byte Alpha = 255)
{
    public static readonly Color White = Hex(0xFFFFFF);
    public static readonly Color Black = Hex(0x000000);
    public static readonly Color Clear = Hex(0x000000, 0);

    public static Color Hex(uint rgb, byte alpha = 255) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, alpha);

    public static implicit operator SKColor(Color color) => new(color.Red, color.Green, color.Blue, color.Alpha);

    /// <summary>The same colour with its opacity multiplied by the strength.</summary>
    public Color Faded(float strength) => this with { Alpha = (byte)Math.Clamp((Alpha * strength) + 0.5f, 0, 255) };

    public Vector4 ToVector() => new Vector4(Red, Green, Blue, Alpha) / 255f;
}
