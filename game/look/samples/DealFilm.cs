/*
 * Draws any moment of a three-second deal from the time alone; nothing is carried from one picture
 * to the next, so they can be asked for in any order. Deal runs once for each card on its own
 * shifted clock, and Announce fades the title in from 1.6 to 2.1 seconds, when both cards lie
 * turned.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>A short film for the game's own ads: an ace and a king are dealt and turned.</summary>
public sealed class DealFilm(Style style)
{
    public const float Seconds = 3;

    // In millimetres, as the cards are.
    static readonly SKRect Scene = new(-160, -90, 160, 90);

    readonly AdPictures pictures = new(style.Fonts);

    /// <summary>What is seen after <paramref name="time"/> seconds.</summary>
    public Texture PictureAt(float time, int width, int height) => new(nameof(DealFilm), width, height, canvas =>
    {
        // Only the width sets the scale, so a picture shows exactly the scene when it is 16 to 9:
        // 1280 by 720 gives 4 pixels a millimetre.
        canvas.Scale(width / Scene.Width);
        canvas.Translate(-Scene.Left, -Scene.Top);
        AdPictures.PaintCloth(canvas, Scene);
        Deal(canvas, new(Suit.Spades, Rank.Ace), side: -1, time + 0.1f);
        Deal(canvas, new(Suit.Hearts, Rank.King), side: 1, time - 0.3f);
        Announce(canvas, Eased((time - 1.6f) / 0.5f));
    });

    static float Eased(float part) => 1 - MathF.Pow(1 - Math.Clamp(part, 0, 1), 3);

    void Deal(SKCanvas canvas, AdPictures.Face face, int side, float time)
    {
        var way = Eased(time / 0.7f);
        // Goes from 1 to -1, and the face is passed once it is no longer positive, for the ace
        // about 0.925 seconds into the film.
        var turn = MathF.Cos(Math.Clamp((time - 0.8f) / 0.45f, 0, 1) * MathF.PI);
        var (x, y) = (float.Lerp(210, side * 30, way), float.Lerp(-120, -20, way));
        pictures.PaintCard(canvas, turn > 0 ? null : face, x, y, float.Lerp(50, side * 6, way), 1.15f, Math.Max(0.02f, Math.Abs(turn)));
    }

    void Announce(SKCanvas canvas, float strength)
    {
        const float Zoom = 0.36f;
        using var fading = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * strength)) };
        canvas.SaveLayer(fading);
        canvas.Translate(0, 68 - (8 * strength));
        canvas.Scale(Zoom);
        style.Looks.Display.Paint(canvas, new(-400, -60, 400, 60), new() { Text = "Blackjack" });
        canvas.Restore();
    }
}
