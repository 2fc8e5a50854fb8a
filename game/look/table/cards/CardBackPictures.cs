using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>One design of card backs: on the cards, and small with round corners for the flat display.</summary>
public sealed class CardBackPictures
{
    const int PreviewWidth = 126;

    internal CardBackPictures(string name, uint light, uint dark)
    {
        void Paint(SKCanvas canvas) => CardBack.Paint(canvas, VectorArt.Hex(light), VectorArt.Hex(dark));

        OnCards = CardModel.Picture(name, Paint);
        Preview = new(name + "Preview", PreviewWidth, PreviewWidth * 88 / 63, canvas =>
        {
            canvas.Scale(PreviewWidth / CardFace.Width);
            using var round = new SKRoundRect(new SKRect(0, 0, CardFace.Width, CardFace.Height), 3.6f);
            canvas.ClipRoundRect(round, SKClipOperation.Intersect, true);
            Paint(canvas);
        });
    }

    public Texture OnCards { get; }

    public Texture Preview { get; }
}
