using SkiaSharp;

namespace Blackjack.Look;

/// <summary>One colour, written as a number such as 0xD9AE5E, or several that run evenly over whatever shape they fill.</summary>
readonly struct Hue
{
    readonly SKColor[] colors;
    readonly SKPoint way;

    Hue(SKPoint way, params SKColor[] colors) => (this.way, this.colors) = (way, colors);

    public SKColor Color => colors[0];

    public static implicit operator Hue(int rgb) => VectorArt.Hex((uint)rgb);

    public static implicit operator Hue(SKColor color) => new(default, color);

    /// <summary>A see-through colour; an alpha of 255 is opaque.</summary>
    public static Hue Thin(int rgb, float alpha) => VectorArt.Hex((uint)rgb, (byte)alpha);

    public static Hue Down(params Hue[] hues) => Running(new(0, 1), hues);

    public static Hue Across(params Hue[] hues) => Running(new(1, 0), hues);

    /// <summary>From the upper left to the lower right.</summary>
    public static Hue Slanted(params Hue[] hues) => Running(new(1, 1), hues);

    public Hue Darker(float part) => VectorArt.Mixed(Color, SKColors.Black, part);

    public Hue Lighter(float part) => VectorArt.Mixed(Color, SKColors.White, part);

    /// <summary>Null for a single colour.</summary>
    public SKShader? Over(SKRect shape) => colors.Length == 1 ? null : SKShader.CreateLinearGradient(
        shape.Location, new(shape.Left + (way.X * shape.Width), shape.Top + (way.Y * shape.Height)), colors, SKShaderTileMode.Clamp);

    static Hue Running(SKPoint way, Hue[] hues) => new(way, Array.ConvertAll(hues, static hue => hue.Color));
}
