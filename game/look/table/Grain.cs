using System.Runtime.InteropServices;
using SkiaSharp;

namespace Blackjack.Look;

/// <summary>Seamless noise, and pictures computed pixel by pixel: cloth, wood and the edges of many cards.</summary>
static class Grain
{
    /// <summary>Paints a whole picture from a function of the pixel.</summary>
    public static void Paint(SKCanvas canvas, int width, int height, Func<int, int, SKColor> colour)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        Parallel.For(0, height, y =>
        {
            var row = MemoryMarshal.Cast<byte, SKColor>(bitmap.GetPixelSpan()).Slice(y * width, width);
            for (var x = 0; x < width; x++) row[x] = colour(x, y);
        });
        canvas.DrawBitmap(bitmap, 0, 0, SKSamplingOptions.Default);
    }

    public static SKColor Colour(float red, float green, float blue) => new(Part(red), Part(green), Part(blue));

    /// <summary>Soft noise from 0 to 1 with one bump for each unit, repeated after the given numbers of units.</summary>
    public static float Noise(float x, float y, int repeatX, int repeatY, int seed)
    {
        var (left, top) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (right, bottom) = (Wrapped(left + 1, repeatX), Wrapped(top + 1, repeatY));
        var (fromLeft, fromTop) = (Eased(x - left), Eased(y - top));
        (left, top) = (Wrapped(left, repeatX), Wrapped(top, repeatY));
        var upper = float.Lerp(Chance(left, top, seed), Chance(right, top, seed), fromLeft);
        var lower = float.Lerp(Chance(left, bottom, seed), Chance(right, bottom, seed), fromLeft);
        return float.Lerp(upper, lower, fromTop);
    }

    /// <summary>Noise in several sizes at once, over a picture that goes from 0 to 1.</summary>
    public static float Layers(float x, float y, int bumpsX, int bumpsY, int layers, int seed)
    {
        var (sum, strength) = (0f, 0.5f);
        for (var layer = 0; layer < layers; layer++)
        {
            sum += strength * Noise(x * bumpsX, y * bumpsY, bumpsX, bumpsY, seed + layer);
            (bumpsX, bumpsY, strength) = (bumpsX * 2, bumpsY * 2, strength / 2);
        }

        return sum;
    }

    /// <summary>0 up to the first value, 1 from the second on, soft in between.</summary>
    public static float Step(float from, float to, float value) => Eased(Math.Clamp((value - from) / (to - from), 0, 1));

    static float Eased(float part) => part * part * (3 - (2 * part));

    static int Wrapped(int value, int repeat) => ((value % repeat) + repeat) % repeat;

    static byte Part(float value) => (byte)Math.Clamp((value * 255) + 0.5f, 0, 255);

    static float Chance(int x, int y, int seed)
    {
        var bits = (uint)((x * 374761393) + (y * 668265263) + (seed * 974634777));
        bits = (bits ^ (bits >> 13)) * 1274126177;
        return ((bits ^ (bits >> 16)) & 0xFFFFFF) / (float)0xFFFFFF;
    }
}
