using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture that can be shown. It is painted when the graphics first ask for it, so a game without a window paints nothing.
/// </summary>
public sealed class Texture
{
    readonly Lock one = new();
    readonly bool grey;
    Action<SKCanvas> paint;
    TexturePixels? pixels;
    SKImage? source;
    int takenVersion;

    public Texture(string name, int width, int height, Action<SKCanvas> paint, TextureUse use = TextureUse.Display, bool grey = false)
    {
        Name = name;
        Width = width;
        Height = height;
        Use = use;
        this.paint = paint;
        this.grey = grey;
    }

    /// <summary>A picture of one colour.</summary>
    public static Texture Plain(string name, int width, int height, Color color) => new(name, width, height, canvas => canvas.Clear(color));

    /// <summary>A picture from the content of an image file, read at once.</summary>
    /// <exception cref="InvalidDataException">The content is no picture, or one with a side longer than allowed.</exception>
    public static Texture FromImage(string name, byte[] content, int largestSide = int.MaxValue)
    {
        using var packed = content.Length == 0 ? null : SKImage.FromEncodedData(content);
        if (packed != null && Math.Max(packed.Width, packed.Height) > largestSide)
        {
            throw new InvalidDataException($"{name} has a side of more than {largestSide} pixels.");
        }

        var image = packed?.ToRasterImage(ensurePixelData: true) ?? throw new InvalidDataException($"{name} is no picture.");
        return new Texture(name, image.Width, image.Height, canvas => canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default)) { source = image };
    }

    public string Name { get; }

    public int Width { get; private set; }

    public int Height { get; private set; }

    public TextureUse Use { get; }

    /// <summary>Lets nothing shine through, so what it covers need not be drawn.</summary>
    public bool Opaque { get; init; }

    /// <summary>Grows with every change, so that the graphics know when their copy is old.</summary>
    public int Version { get; private set; } = 1;

    public bool Destroyed { get; private set; }

    /// <summary>Shows something else from the next frame on.</summary>
    public void Repaint(int width, int height, Action<SKCanvas> newPaint)
    {
        lock (one)
        {
            Width = width;
            Height = height;
            paint = newPaint;
            pixels?.Dispose();
            pixels = null;
            Version++;
        }
    }

    public void Repaint() => Repaint(Width, Height, paint);

    /// <summary>Frees its native memory now, which the garbage collector cannot see. It is blank from then on.</summary>
    public void Destroy()
    {
        lock (one)
        {
            Repaint(1, 1, static _ => { });
            source?.Dispose();
            Destroyed = true;
        }
    }

    /// <summary>The content of a PNG file that shows it.</summary>
    public byte[] ToPng() => Encode(SKEncodedImageFormat.Png, quality: 100);

    /// <summary>The content of a JPEG file that shows it, with a quality from 1 to 100.</summary>
    public byte[] ToJpeg(int quality) => Encode(SKEncodedImageFormat.Jpeg, quality);

    /// <summary>Paints ahead of time on the calling thread. Does nothing when the graphics already have the picture.</summary>
    public void Prepare()
    {
        lock (one)
        {
            if (takenVersion != Version) pixels ??= Painted();
        }
    }

    /// <summary>Hands the painted pixels to the graphics, which dispose of them after the upload.</summary>
    public TexturePixels TakePixels()
    {
        lock (one)
        {
            var taken = pixels ?? Painted();
            (pixels, takenVersion) = (null, Version);
            return taken;
        }
    }

    /// <summary>Shows pixels that were made elsewhere from the next frame on, and takes them over.</summary>
    internal void Show(TexturePixels made)
    {
        lock (one)
        {
            Repaint(made.Width, made.Height, paint);
            pixels = made;
        }
    }

    byte[] Encode(SKEncodedImageFormat format, int quality)
    {
        lock (one)
        {
            using var painted = Painted();
            using var image = painted.ToImage();
            using var file = image.Encode(format, quality);
            return file.ToArray();
        }
    }

    TexturePixels Painted()
    {
        var painted = new TexturePixels(Width, Height, grey, withCopies: Use != TextureUse.Display);
        try
        {
            painted.Paint(paint);
        }
        catch (Exception error) when (RunningGame.IsAny)
        {
            // Better one incomplete picture than no frame at all.
            RunningGame.Current.Journal.Exception(error);
        }

        return painted;
    }
}
