using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>What the player sees first: an empty table in the light of its lamp, and the house's chip.</summary>
public static class SplashArt
{
    const int ClothSize = 256;

    internal static readonly ControlLook Chip = new(PaintChip) { Reach = 60 };

    /// <summary>The cloth, which fills the window. It has no edge that would blur, so a small picture does, and is there at once.</summary>
    public static Texture Cloth() => new("Cloth", ClothSize, ClothSize, PaintCloth) { Opaque = true };

    static void PaintCloth(SKCanvas canvas)
    {
        SKColor[] greens = [VectorArt.Hex(0x17523B), VectorArt.Hex(0x0E3526), VectorArt.Hex(0x061510), VectorArt.Hex(0x020605)];
        const float Middle = ClothSize / 2f;
        using var light = SKShader.CreateRadialGradient(new(Middle, Middle), ClothSize * 0.72f, greens, [0, 0.35f, 0.75f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = light };
        canvas.DrawPaint(paint);
    }

    static void PaintChip(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var around = area.Inset(2);
        around.Offset(0, area.Height * 0.06f);
        canvas.Glow(around, area.Width / 2, area.Height * 0.09f, Palette.Dark(0.6f));
        canvas.Chip(area.MidX, area.MidY, area.Height);
    }
}
