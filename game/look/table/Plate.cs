using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>A small lacquered plate with a number, standing on the origin and leaning back towards the eye.</summary>
public sealed class Plate
{
    const int PixelWidth = 512;

    readonly FontFace figures;
    readonly ContactShadows shadows;
    readonly Texture picture;
    readonly Material material;
    readonly float height;
    (string Text, bool Gold, float Size) shown = ("", false, 0);
    float width;

    internal Plate(FontFace figures, ContactShadows shadows, float height)
    {
        this.figures = figures;
        this.shadows = shadows;
        this.height = height;
        picture = new("Plate", 1, 1, Paint, TextureUse.Surface);
        material = TableMaterials.Plate(picture);
        Show("", gold: false);
    }

    /// <summary>Radians.</summary>
    public float Lean { get; set; } = 0.5f;

    /// <summary>The plate, whose width fits its number. Its material stays the same.</summary>
    public Piece Face { get; private set; }

    public Piece Shadow { get; private set; }

    /// <summary>
    /// Shows a number from now on; the hand that is being played has a gold rim. Read <see cref="Face"/> and <see cref="Shadow"/> again
    /// afterwards.
    /// </summary>
    /// <param name="mostWidth">The greatest width of the text, in heights of the plate; a longer text is written smaller.</param>
    public void Show(string text, bool gold, float mostWidth = float.PositiveInfinity)
    {
        const float TextSize = 0.6f, Sides = 1.15f;
        var written = figures.Shape(text, TextSize * 1000).Width / 1000;
        var fits = Math.Clamp(mostWidth / written, 0.3f, 1);
        shown = (text, gold, TextSize * fits);
        width = height * MathF.Max(1.9f, (written * fits) + Sides);
        picture.Repaint(PixelWidth, (int)(PixelWidth * height / width), Paint);

        var outline = MeshBuilder.RoundedRectangle(width, height, (height / 2) - 0.0001f, steps: 8);
        var raised = 0.0009f + (MathF.Sin(Lean) * height / 2);
        var place = Matrix4x4.CreateRotationX(Lean) * Matrix4x4.CreateTranslation(0, raised, 0);
        Face = new(new MeshBuilder { Place = place }.Slab(outline, 0, 0.0016f, 0.0005f, new(0.5f, 0.02f)).ToMesh(), material);
        Shadow = shadows.OfBox(width * 1.34f, height * 1.45f, 0.7f, new(0.0006f, 0.0002f, 0.0012f));
    }

    void Paint(SKCanvas canvas)
    {
        // In hundredths of the height.
        canvas.Scale(PixelWidth * height / width / 100);
        var wide = width / height * 100;
        canvas.Clear(VectorArt.Hex(0x0E1413));
        using var rim = new SKRoundRect(new SKRect(7.5f, 7.5f, wide - 7.5f, 92.5f), 42.5f);
        using var line = shown.Gold ? VectorArt.Lined(VectorArt.Hex(0xF0CE86), 6) : VectorArt.Lined(VectorArt.Hex(0x8F7038), 3.5f);
        canvas.DrawRoundRect(rim, line);

        var number = figures.Shape(shown.Text, shown.Size * 100);
        using var ink = VectorArt.Filled(VectorArt.Hex(shown.Gold ? 0xFFF6DFu : 0xE9E2D0u));
        number.Draw(canvas, (wide - number.Width) / 2, 50 + (figures.CapitalHeight * shown.Size * 50), ink);
    }
}
