using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>What the player sees first: an empty table in the light of its lamp, and the house's chip.</summary>
static class SplashArt
{
    public static readonly ControlLook Cloth = new(PaintCloth);

    public static readonly ControlLook Chip = new(PaintChip) { Reach = 60 };

    static void PaintCloth(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        SKColor[] greens = [VectorArt.Hex(0x17523B), VectorArt.Hex(0x0E3526), VectorArt.Hex(0x061510), VectorArt.Hex(0x020605)];
        var reach = Math.Max(area.Width, area.Height) * 0.62f;
        using var light = SKShader.CreateRadialGradient(new(area.MidX, area.MidY), reach, greens, [0, 0.35f, 0.75f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = light };
        canvas.DrawRect(area, paint);
    }

    static void PaintChip(SKCanvas canvas, SKRect area, in ControlFace face)
    {
        var around = area.Inset(2);
        around.Offset(0, area.Height * 0.06f);
        canvas.Glow(around, area.Width / 2, area.Height * 0.09f, Palette.Dark(0.6f));
        canvas.Chip(area.MidX, area.MidY, area.Height);
    }
}
