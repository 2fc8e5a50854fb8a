using System.Text;
using Engine;

/// <summary>Wraps the pictures of a film as Motion-JPEG in an AVI file.</summary>
public static class AviFile
{
    const int Quality = 72;

    /// <param name="rate">Pictures a second.</param>
    /// <param name="seconds">The length of the film.</param>
    /// <param name="pictureAt">What is seen after so many seconds. All pictures have the same size.</param>
    public static byte[] Of(int rate, float seconds, Func<float, Texture> pictureAt)
    {
        Texture[] pictures = [.. Enumerable.Range(0, (int)MathF.Round(seconds * rate)).Select(i => pictureAt(i / (float)rate))];
        var (width, height) = (pictures[0].Width, pictures[0].Height);
        byte[][] frames = [.. pictures.Select(static picture => Chunk("00dc", picture.ToJpeg(Quality)))];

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
