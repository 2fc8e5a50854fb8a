using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Hands on the cloth, seen from above, for the game's own ads.</summary>
public sealed class TipPictures(FontLibrary fonts)
{
    const float Corner = 3.6f;

    /// <summary>In millimetres: two rows of cards and some cloth around them.</summary>
    const float SceneHeight = 236;

    /// <summary>Suits: hearts, diamonds, spades, clubs. Ranks: ace to king.</summary>
    public readonly record struct Face(int Suit, int Rank);

    public static void PaintCloth(SKCanvas canvas, SKRect area)
    {
        SKColor[] greens = [VectorArt.Hex(0x24734F), VectorArt.Hex(0x17523B), VectorArt.Hex(0x0A261B)];
        using var light = SKShader.CreateRadialGradient(new(area.MidX, area.MidY), area.Width * 0.75f, greens, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = light };
        canvas.DrawRect(area, paint);
    }

    /// <summary>The player's two cards below what the dealer shows.</summary>
    public ControlLook Hand(Face first, Face second, Face dealer) => new((SKCanvas canvas, SKRect area, in ControlFace _) =>
    {
        const float Frame = 18;
        canvas.Inside(area, Frame, _ =>
        {
            PaintCloth(canvas, area);
            canvas.At(area.MidX, area.MidY, () =>
            {
                canvas.Ring(0, -260, 250, Palette.Gold.Faded(0.45f), 0.7f);
                canvas.Ring(0, -260, 253, Palette.Gold.Faded(0.3f), 0.35f);
                PaintCard(canvas, null, 27, -63, 3, scale: 0.78f);
                PaintCard(canvas, dealer, -27, -63, -3, scale: 0.78f);
                PaintCard(canvas, first, -27, 54, -7, scale: 1.08f);
                PaintCard(canvas, second, 27, 53, 6, scale: 1.08f);
            }, area.Height / SceneHeight);
        });
        canvas.Edge(area, Frame, 1.5f, Palette.Hairline(0.5f, 0.3f));
    });

    /// <summary>A card around its middle, in millimetres; its back without a face. One that is being turned looks narrower.</summary>
    public void PaintCard(SKCanvas canvas, Face? face, float x, float y, float degrees, float scale = 1, float width = 1) => canvas.At(x, y, () =>
    {
        var card = SKRect.Create(CardFace.Width, CardFace.Height);
        canvas.Scale(width, 1);
        canvas.Translate(-card.MidX, -card.MidY);
        canvas.Shadow(card, Corner, down: 1.6f, blur: 2.6f, strength: 0.5f);
        canvas.Inside(card, Corner, _ =>
        {
            if (face is var (suit, rank)) CardFace.Paint(canvas, suit, rank, fonts.Face("PlayfairDisplay_700Bold"));
            else CardBack.Paint(canvas, VectorArt.Hex(0x1E3160), VectorArt.Hex(0x14213F));
        });
    }, scale, degrees);
}
