using System.Text;
using SkiaSharp;

/// <summary>Paints the pictures of a film and wraps them as Motion-JPEG in an AVI file.</summary>
public static class AviFile
{
    const int Quality = 72;

    /// <param name="width">In pixels.</param>
    /// <param name="height">In pixels.</param>
    /// <param name="rate">Pictures a second.</param>
    /// <param name="seconds">The length of the film.</param>
    /// <param name="paint">Paints what is seen after so many seconds.</param>
    public static byte[] Paint(int width, int height, int rate, float seconds, Action<SKCanvas, float> paint)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        var frames = new byte[(int)MathF.Round(seconds * rate)][];
        for (var i = 0; i < frames.Length; i++)
        {
            paint(surface.Canvas, i / (float)rate);
            using var picture = surface.Snapshot();
            using var packed = picture.Encode(SKEncodedImageFormat.Jpeg, Quality);
            frames[i] = Chunk("00dc", packed.ToArray());
        }

        var main = Chunk("avih", Numbers(1_000_000 / rate, 0, 0, 0, frames.Length, 0, 1, 0, width, height, 0, 0, 0, 0));
        var stream = Chunk(
            "strh", Name("vids"), Name("MJPG"), Numbers(0, 0, 0, 1, rate, 0, frames.Length, 0, -1, 0, 0, width | (height << 16)));
        var format = Chunk("strf", Numbers(40, width, height, 1 | (24 << 16)), Name("MJPG"), Numbers(width * height * 3, 0, 0, 0, 0));
        return Chunk("RIFF", Name("AVI "), List("hdrl", main, List("strl", stream, format)), List("movi", frames));
    }

    static byte[] List(string name, params byte[][] chunks) => Chunk("LIST", [Name(name), .. chunks]);

    static byte[] Chunk(string name, params byte[][] parts)
    {
        byte[] content = [.. parts.SelectMany(part => part)];
        return [.. Name(name), .. Numbers(content.Length), .. content, .. new byte[content.Length % 2]];
    }

    static byte[] Name(string fourLetters) => Encoding.ASCII.GetBytes(fourLetters);

    static byte[] Numbers(params int[] numbers) => [.. numbers.SelectMany(BitConverter.GetBytes)];
}
