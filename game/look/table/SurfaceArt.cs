/*
 * Makes the table's pictures by calculation. Each method wraps a painting callback in a new
 * texture, so whoever calls it should keep the result. Weave, nap, walnut and card edges are
 * worked out pixel by pixel from noise, while shadow, rim and glow are Skia shapes with a blur or
 * a gradient. The weave takes two passes: WeaveHeight fills a field of heights, from which the
 * slopes are then taken. Some channels are data for the shaders, such as slope and height in the
 * weave.
 */
using Engine;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>The pictures of what the table is made of.</summary>
static class SurfaceArt
{
    /// <summary>Plain weave of 32 by 32 threads: the slope in red and green, the height in blue.</summary>
    public static Texture Weave() => new("Weave", 512, 512, canvas =>
    {
        const int size = 512;
        var heights = new float[size * size];
        // One thread is 16 pixels wide, so pixel 24 lies at 1.5 threads. The whole field is filled
        // first because a slope needs the heights on both sides of its pixel.
        for (var i = 0; i < heights.Length; i++) heights[i] = WeaveHeight(i % size * 32f / size, i / size * 32f / size);
        // Level ground is stored as 0.5, and a rise of 0.1 between the two neighbours as 0.4. The
        // felt shader undoes this with times 2 minus 1.
        Grain.Paint(canvas, size, size, (x, y) => Grain.Colour(
            0.5f - (At(x + 1, y) - At(x - 1, y)), 0.5f - (At(x, y + 1) - At(x, y - 1)), At(x, y)));

        // The mask wraps -1 to 511 and 512 to 0, so slopes match where tiles meet. It works only
        // while size is a power of two.
        float At(int x, int y) => heights[((y & (size - 1)) * size) + (x & (size - 1))];
    }, TextureUse.Tile);

    /// <summary>Faint darker and lighter places, where the felt was brushed: over 1.2 metres.</summary>
    public static Texture Nap() => new("Nap", 256, 256, canvas => Grain.Paint(canvas, 256, 256, (x, y) =>
    {
        var broad = Grain.Layers(x / 256f, y / 256f, 8, 8, 4, 3) - 0.47f;
        var small = Grain.Layers(x / 256f, y / 256f, 40, 25, 3, 17) - 0.44f;
        // The layers were shifted to swing around zero, so 0.47 and 0.44 leave an even 0.5; a
        // broad layer of 0.57 lifts that to 0.539.
        var value = 0.5f + (broad * 0.39f) + (small * 0.21f);
        return Grain.Colour(value, value, value);
    }), TextureUse.Tile, grey: true);

    /// <summary>Walnut, its grain along the width: broad figure, fine streaks, short dark pores.</summary>
    public static Texture Walnut() => new("Walnut", 1024, 512, canvas => Grain.Paint(canvas, 1024, 512, (x, y) =>
    {
        var (along, across) = (x / 1024f, y / 512f);
        // Shifts the rows by broad noise so that figure and streaks wander: a noise of 0.55 moves
        // them 0.019, about ten pixels. Fine grain and pores use the unshifted rows.
        var bent = across + ((Grain.Layers(along, across, 3, 2, 3, 11) - 0.45f) * 0.19f);
        var figure = Grain.Step(0.25f, 0.75f, Grain.Layers(along, bent, 2, 14, 2, 71));
        var streak = Grain.Step(0.28f, 0.68f, Grain.Layers(along, bent, 6, 90, 2, 31) * 1.15f);
        var fine = Grain.Step(0.25f, 0.72f, Grain.Layers(along, across, 24, 256, 1, 41) * 1.5f);
        // The second factor ties pores to the streaks, so a pore fades out where its streak does.
        var pore = Grain.Step(0.60f, 0.74f, Grain.Noise(along * 90, across * 300, 90, 300, 57)) * Grain.Step(0.35f, 0.6f, streak);

        // The weights add up to 1, so parts within 0 to 1 stay there. The power deepens the middle
        // tones: 0.5 becomes 0.42.
        var light = MathF.Pow((0.46f * figure) + (0.34f * streak) + (0.20f * fine), 1.25f);
        // Runs from 1.12 without a pore down to 0.69 in a full one.
        var dark = 1.12f * (1 - (0.38f * pore));
        return Grain.Colour(
            float.Lerp(0.150f, 0.500f, light) * dark, float.Lerp(0.083f, 0.310f, light) * dark, float.Lerp(0.050f, 0.190f, light) * dark);
    }), TextureUse.Tile);

    /// <summary>The edges of the cards in the shoe, seen from above.</summary>
    public static Texture CardEdges() => new("CardEdges", 16, 256, canvas => Grain.Paint(canvas, 16, 256, (_, y) =>
    {
        // Only y enters, so every row is one even stripe, like the edge of a card.
        var light = 0.70f + (0.14f * (Grain.Noise(0, y * 0.5f, 8, 128, 3) + Grain.Noise(0, y, 8, 256, 5)));
        return Grain.Colour(light, light * 0.965f, light * 0.88f);
    }), TextureUse.Surface);

    /// <summary>A blurred black shape, as large as its picture less the blur around it.</summary>
    public static Texture Shadow(string name, float halfWidth, float halfHeight, float radius, float blur) => new(name, 256, 256, canvas =>
    {
        // The blur reaches beyond the shape and is cut off at the picture's edge: a halfWidth of
        // 100 leaves it 28 pixels on either side.
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.Black, MaskFilter = soft };
        canvas.DrawRoundRect(new(128 - halfWidth, 128 - halfHeight, 128 + halfWidth, 128 + halfHeight), radius, radius, paint);
    }, TextureUse.Surface);

    /// <summary>Soft darkness where the cloth meets the rim.</summary>
    public static Texture RimShade() => new("RimShade", 8, 64, canvas =>
    {
        // No positions are given, so the colours are evenly spaced: clear at row 0, alpha 54 at
        // row 32 and 194 at row 64.
        using var fading = SKShader.CreateLinearGradient(
            new(0, 0), new(0, 64), [SKColors.Transparent, SKColors.Black.WithAlpha(54), SKColors.Black.WithAlpha(194)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fading };
        canvas.DrawRect(0, 0, 8, 64, paint);
    }, TextureUse.Surface);

    /// <summary>The light around an empty bet ring, brightest on the ring.</summary>
    public static Texture RingGlow() => new("RingGlow", 512, 512, canvas =>
    {
        // Stops are fractions of the 256 pixel radius, so the brightest lies 133 pixels out. The
        // last has alpha 0, which keeps the circle's edge from showing.
        using var light = SKShader.CreateRadialGradient(new(256, 256), 256,
            [
                VectorArt.Hex(0xD9A24A, 16), VectorArt.Hex(0xD9A24A, 34), VectorArt.Hex(0xFFDFA0, 215),
                VectorArt.Hex(0xE3AE55, 60), VectorArt.Hex(0xD9A24A, 22), VectorArt.Hex(0xD9A24A, 0),
            ],
            [0, 0.44f, 0.52f, 0.58f, 0.72f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light };
        canvas.DrawCircle(256, 256, 256, paint);
    }, TextureUse.Surface);

    /// <summary>
    /// Takes a place counted in threads, from 0 up to 32. Where the whole parts add up to an even
    /// number, the thread running down lies on top, otherwise the one running across. In the middle
    /// of cell (0, 0) down is 1.0 and across 0.10, and the greater one is what is seen. The last
    /// two numbers given to the noise match its span over the tile, as 32 * 5 = 160, so change them
    /// together.
    /// </summary>
    static float WeaveHeight(float x, float y)
    {
        var (fromX, fromY) = (x - MathF.Floor(x), y - MathF.Floor(y));
        var upperRunsDown = (((int)x + (int)y) & 1) == 0;
        var down = Round(fromX) * Thread(upperRunsDown, fromY);
        var across = Round(fromY) * Thread(!upperRunsDown, fromX);
        var fibres = upperRunsDown ? Grain.Noise(x * 5, y * 1.25f, 160, 40, 1) : Grain.Noise(x * 1.25f, y * 5, 40, 160, 2);
        return (MathF.Max(down, across) * 0.74f) + (fibres * 0.26f) + (0.18f * (Grain.Noise(x, y, 32, 32, 9) - 0.5f));

        // Half a circle as the section of a thread: 0 at both edges, 1 in the middle. Max keeps
        // the root from a negative number.
        static float Round(float part) => MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((2 * part) - 1, 2)));

        static float Thread(bool above, float along) =>
            above ? 0.62f + (0.38f * MathF.Sin(along * MathF.PI)) : 0.42f - (0.32f * MathF.Sin(along * MathF.PI));
    }
}
