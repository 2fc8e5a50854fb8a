using System.Runtime.InteropServices;
using Engine;

namespace Tests.Window;

/// <summary>The pixels of a picture that a script has saved.</summary>
sealed class SavedPicture
{
    public SavedPicture(string file)
    {
        using var pixels = Texture.FromImage(file, File.ReadAllBytes(file)).TakePixels();
        var bytes = new byte[pixels.Bytes];
        Marshal.Copy(pixels.Address, bytes, 0, bytes.Length);
        (Width, Height) = (pixels.Width, pixels.Height);
        Pixels = [.. bytes.Chunk(4).Select(static pixel => new Color(pixel[0], pixel[1], pixel[2]))];
    }

    public int Width { get; }

    public int Height { get; }

    public Color[] Pixels { get; }

    /// <summary>Counted from the top left.</summary>
    public Color this[int x, int y] => Pixels[(y * Width) + x];
}
