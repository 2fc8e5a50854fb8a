using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// The pixels of a painted picture, ready for upload. A texture for the 3D room is followed by its mipmaps, each half the size of the one
/// before.
/// </summary>
public sealed unsafe class TexturePixels : IDisposable
{
    readonly SKImageInfo format;

    internal TexturePixels(int width, int height, bool grey, bool withCopies)
    {
        format = grey
            ? new SKImageInfo(Math.Max(1, width), Math.Max(1, height), SKColorType.Gray8, SKAlphaType.Opaque)
            : new SKImageInfo(Math.Max(1, width), Math.Max(1, height), SKColorType.Rgba8888, SKAlphaType.Premul);
        Levels = withCopies ? 1 + int.Log2(Math.Max(format.Width, format.Height)) : 1;
        for (var level = 0; level < Levels; level++) Bytes += Level(level).BytesSize;
        Address = (nint)NativeMemory.AllocZeroed((nuint)Bytes);
    }

    ~TexturePixels() => NativeMemory.Free((void*)Address);

    public int Width => format.Width;

    public int Height => format.Height;

    public bool Grey => format.BytesPerPixel == 1;

    /// <summary>The number of mipmap levels, the picture itself included.</summary>
    public int Levels { get; }

    public long Bytes { get; }

    /// <summary>The part of <see cref="Bytes"/> that the picture itself takes.</summary>
    public int FirstBytes => format.BytesSize;

    /// <summary>The address of the first pixel. The mipmaps follow the picture without a gap.</summary>
    public nint Address { get; }

    public void Dispose()
    {
        NativeMemory.Free((void*)Address);
        GC.SuppressFinalize(this);
    }

    internal SKImage ToImage() => SKImage.FromPixelCopy(format, Address, format.RowBytes);

    internal void Paint(Action<SKCanvas> paint)
    {
        using (var surface = SKSurface.Create(format, Address, format.RowBytes))
        {
            surface.Canvas.Clear(Grey ? SKColors.Black : SKColors.Transparent);
            paint(surface.Canvas);
        }

        var from = new SKPixmap(format, Address);
        for (var level = 1; level < Levels; level++)
        {
            var to = new SKPixmap(Level(level), from.GetPixels() + from.BytesSize);
            from.ScalePixels(to, new SKSamplingOptions(SKFilterMode.Linear));
            from.Dispose();
            from = to;
        }

        from.Dispose();
    }

    SKImageInfo Level(int number) => format.WithSize(Math.Max(1, format.Width >> number), Math.Max(1, format.Height >> number));
}
