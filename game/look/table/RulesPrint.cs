/*
 * Paints the payout and dealer rules as curved text into a grey picture and carries it on a flat
 * piece just above the cloth. Show stores the new rules and asks the picture to repaint, and Paint
 * then reads them back from that field. Places on the table are kept in metres and turned into
 * millimetres for drawing.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The rules as arcs of gold letters on the cloth, printed anew when the rules change.</summary>
public sealed class RulesPrint
{
    // Metres. The arcs are parts of circles around one middle, behind the dealer.
    const float Left = -0.149f;
    const float Top = -0.092f;
    const float Width = 0.298f;
    const float Height = 0.0745f;
    const float Radius = 0.80f;
    const float Lowest = -0.0612f;

    const int PixelWidth = 2048;

    static readonly SKColor Softer = SKColors.White.WithAlpha(205);

    readonly FontLibrary fonts;
    readonly Texture picture;
    PrintedRules shown;

    internal RulesPrint(FontLibrary fonts, TableMaterials materials)
    {
        this.fonts = fonts;
        // Width is four times Height and the picture takes the same shape, about 2048 by 512
        // pixels; another ratio here would stretch the letters.
        picture = new("RulesPrint", PixelWidth, (int)(PixelWidth * Height / Width), Paint, TextureUse.Surface, grey: true);
        var place = Matrix4x4.CreateTranslation(Left + (Width / 2), 0.0002f, Top + (Height / 2));
        Piece = new(new MeshBuilder { Place = place }.Plane(Width, Height).ToMesh(), materials.Print(picture));
    }

    public Piece Piece { get; }

    public void Show(PrintedRules rules)
    {
        // Equal rules are not painted again. The field must be set before Repaint, since Paint is
        // given no rules and reads them from there.
        if (rules == shown) return;
        shown = rules;
        picture.Repaint();
    }

    void Paint(SKCanvas canvas)
    {
        // Drawn in millimetres around the middle of the arcs, since Skia rounds very small letters.
        canvas.Scale(PixelWidth / Width / 1000);
        canvas.Translate(-Left * 1000, (Lowest - Radius - Top) * 1000);

        if (shown.BlackjackPays is { } blackjack)
            PaintArc(canvas, $"BLACKJACK PAYS {blackjack.Chips} TO {blackjack.For}", 0, "Cinzel_700Bold", 17.8f, 1.6f, SKColors.White);
        // Both dealer rules use the same arc, so with both flags set one would be printed over the
        // other.
        if (shown.DealerStandsOnAll17s) PaintDealerRule(canvas, "DEALER MUST STAND ON ALL 17s");
        if (shown.DealerHitsSoft17) PaintDealerRule(canvas, "DEALER MUST HIT SOFT 17");
        // Without insurance the two lines are left out as well, since they frame its text.
        if (shown.InsurancePays is not { } insurance) return;
        PaintLine(canvas, 23.5f);
        PaintLine(canvas, 38.5f);
        PaintArc(canvas, $"INSURANCE PAYS {insurance.Chips} TO {insurance.For}", 34.4f, "Cinzel_600SemiBold", 9.4f, 2.6f, Softer);
    }

    void PaintDealerRule(SKCanvas canvas, string text) => PaintArc(canvas, text, 16.5f, "Cinzel_600SemiBold", 8.6f, 1.3f, Softer);

    void PaintArc(SKCanvas canvas, string text, float below, string face, float size, float tracking, SKColor colour)
    {
        using var letters = fonts.Face(face).Shape(text, size, tracking).OutlineOnArc((Radius * 1000) + below);
        using var ink = VectorArt.Filled(colour);
        canvas.DrawPath(letters, ink);
    }

    static void PaintLine(SKCanvas canvas, float below)
    {
        const float halfLength = 134;
        var radius = (Radius * 1000) + below;
        // Length over radius gives the angle, so lines on different arcs come out equally long:
        // 134 / 823.5 is 9.3 degrees to either side. Skia counts 90 degrees as straight down, so
        // that arc runs from 80.7 to 99.3.
        var half = halfLength / radius * 180 / MathF.PI;
        using var line = VectorArt.Lined(Softer, 0.55f);
        canvas.DrawArc(new(-radius, -radius, radius, radius), 90 - half, 2 * half, false, line);
    }
}
