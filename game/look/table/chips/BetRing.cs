using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The place of a bet: two thin rings printed on the cloth, and the gold light that asks for one. Both lie around the origin.</summary>
public sealed class BetRing
{
    const float Size = 0.060f;
    const float GlowSize = 0.1042f;
    const int Pixels = 512;

    internal BetRing(TableMaterials materials)
    {
        Print = Flat(Size, 0.0002f, materials.Print(new("BetRing", Pixels, Pixels, Paint, TextureUse.Surface, grey: true), moves: true));
        Glow = Flat(GlowSize, 0.0006f, TableMaterials.Glow(SurfaceArt.RingGlow()));
    }

    public Piece Print { get; }

    /// <summary>Fade it with the last part of its material's tint.</summary>
    public Piece Glow { get; }

    static Piece Flat(float size, float height, Material material) =>
        new(new MeshBuilder { Place = Matrix4x4.CreateTranslation(0, height, 0) }.Plane(size, size).ToMesh(), material);

    static void Paint(SKCanvas canvas) => canvas.At(Pixels / 2f, Pixels / 2f, () =>
    {
        canvas.Ring(0, 0, 26.2f, SKColors.White.WithAlpha(205), 0.55f);
        canvas.Ring(0, 0, 28, SKColors.White.WithAlpha(150), 0.35f);
    }, Pixels / (Size * 1000));
}
