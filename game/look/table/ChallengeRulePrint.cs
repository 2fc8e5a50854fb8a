/*
 * Prints two curved lines of words between two thin rules, and lays them on a plane just above the
 * cloth. Piece sets the size in pixels and metres; Paint draws in millimetres from the middle of
 * the picture.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The one rule that the answers of the daily challenge depend on, printed on the cloth between the two hands.</summary>
static class ChallengeRulePrint
{
    // Millimetres.
    const float Width = 88;
    const float Height = 28;
    const float Radius = 800;
    const int PixelsPerMillimetre = 8;

    public static Piece Piece(FontLibrary fonts, TableRoom room)
    {
        // Gives 704 by 224 pixels. The casts act before the products, so a fraction of a
        // millimetre would be lost.
        var (width, height) = ((int)Width * PixelsPerMillimetre, (int)Height * PixelsPerMillimetre);
        var picture = new Texture("ChallengeRule", width, height, canvas => Paint(canvas, fonts), TextureUse.Surface, grey: true);
        var plane = new MeshBuilder { Place = Matrix4x4.CreateTranslation(0, 0.0002f, 0) }.Plane(Width / 1000, Height / 1000);
        return new(plane.ToMesh(), new TableMaterials(room).Print(picture));
    }

    static void Paint(SKCanvas canvas, FontLibrary fonts)
    {
        canvas.Scale(PixelsPerMillimetre);
        canvas.Translate(Width / 2, Height / 2);
        canvas.Line("M-40 -12 Q0 -10 40 -12 M-40 10.4 Q0 12.4 40 10.4", SKColors.White.WithAlpha(205), 0.5f);
        // Moves the origin to the centre of the arc, so a radius of 800 + 6.8 puts a baseline 6.8
        // below the middle. At 40 from the middle the arc is about 1 higher, like the two rules.
        canvas.Translate(0, -Radius);
        using var ink = VectorArt.Filled(SKColors.White);
        foreach (var (words, below) in new[] { ("DEALER MUST STAND", -2.2f), ("ON ALL 17s", 6.8f) })
        {
            using var letters = fonts.Face("Cinzel_700Bold").Shape(words, 6.2f, 0.6f).OutlineOnArc(Radius + below);
            canvas.DrawPath(letters, ink);
        }
    }
}
