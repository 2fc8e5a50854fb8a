using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>What the game's own ads show: places of the house, and hands on the cloth.</summary>
public sealed class AdPictures(FontLibrary fonts)
{
    const float Corner = 3.6f;

    /// <summary>In millimetres: two rows of cards and some cloth around them.</summary>
    const float SceneHeight = 236;

    public readonly record struct Face(Suit Suit, Rank Rank);

    public static void PaintCloth(SKCanvas canvas, SKRect area)
    {
        SKColor[] greens = [VectorArt.Hex(0x24734F), VectorArt.Hex(0x17523B), VectorArt.Hex(0x0A261B)];
        using var light = SKShader.CreateRadialGradient(new(area.MidX, area.MidY), area.Width * 0.75f, greens, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsDither = true, Shader = light };
        canvas.DrawRect(area, paint);
    }

    /// <summary>One of the rooms' pictures, cropped to fill its frame.</summary>
    internal static ControlLook Place(Action<Brush> picture) => Framed((canvas, area) =>
    {
        var scale = Math.Max(area.Width / Brush.Width, area.Height / Brush.Height);
        canvas.At(area.MidX - (Brush.Width * scale / 2), area.MidY - (Brush.Height * scale / 2), () => picture(new(canvas)), scale);
    });

    /// <summary>The player's two cards below what the dealer shows.</summary>
    public ControlLook Hand(Face first, Face second, Face dealer) => Framed((canvas, area) =>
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

    /// <summary>A card around its middle, in millimetres; its back without a face. One that is being turned looks narrower.</summary>
    public void PaintCard(SKCanvas canvas, Face? face, float x, float y, float degrees, float scale = 1, float width = 1)
    {
        // Cut a little inside the paper, whose own edge is not smooth.
        var card = SKRect.Create(CardFace.Width, CardFace.Height).Inset(0.5f);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(scale * width, scale);
        canvas.Translate(-card.MidX, -card.MidY);
        canvas.Shadow(card, Corner, down: 1.6f, blur: 2.6f, strength: 0.5f);
        canvas.Inside(card, Corner, _ =>
        {
            if (face is var (suit, rank)) CardFace.Paint(canvas, suit, rank, fonts.Face("PlayfairDisplay_700Bold"));
            else CardBack.Paint(canvas, VectorArt.Hex(0x1E3160), VectorArt.Hex(0x14213F));
        });
        canvas.Restore();
    }

    static ControlLook Framed(Action<SKCanvas, SKRect> paint) => new((SKCanvas canvas, SKRect area, in ControlFace _) =>
    {
        const float Frame = 18;
        canvas.Inside(area, Frame, _ => paint(canvas, area));
        canvas.Edge(area, Frame, 1.5f, Palette.Hairline(0.5f, 0.3f));
    });
}
