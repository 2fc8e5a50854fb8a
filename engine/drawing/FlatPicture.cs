/*
 * Renders a frame's flat items into a bitmap with Skia. Draw clears the bitmap and paints the
 * game's DrawList in order, so later items cover earlier ones; each item gets its own clip and
 * matrix, then goes to the glass or the picture branch. Images made from textures are kept between
 * frames until the texture's Version changes. Save and PixelAt read what the last Draw left, so
 * Draw has to come first.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Draws the flat display of a game without a window, so that screens can be looked at wherever the game runs. The room behind
/// them is a plain colour.
/// </summary>
public sealed class FlatPicture : IGraphics, IDisposable
{
    /// <summary>
    /// Holds its keys weakly, so an entry does not keep a texture alive.
    /// </summary>
    readonly ConditionalWeakTable<Texture, Painted> painted = [];
    SKBitmap picture = new();

    public Color Background { get; set; } = Color.Hex(0x123524);

    public void Draw(RunningGame game)
    {
        var (width, height) = ((int)game.Screen.Size.X, (int)game.Screen.Size.Y);
        if (picture.Width != width || picture.Height != height)
        {
            picture.Dispose();
            picture = new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        }

        using var canvas = new SKCanvas(picture);
        canvas.Clear(Background);

        // The game's y axis points up.
        canvas.Translate(0, height);
        canvas.Scale(1, -1);
        foreach (ref readonly var item in game.Canvases.DrawList) Draw(canvas, item);
    }

    /// <summary>Keeps the last frame as a PNG file.</summary>
    public void Save(string file)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public Color PixelAt(int x, int y)
    {
        // Bitmap rows count from the top, y from the bottom: at a height of 100, y = 0 reads row
        // 99.
        var color = picture.GetPixel(x, picture.Height - 1 - y);
        return new(color.Red, color.Green, color.Blue, color.Alpha);
    }

    public void Dispose() => picture.Dispose();

    void Draw(SKCanvas canvas, in FlatItem item)
    {
        canvas.Save();
        // Clipping before the item's matrix is applied keeps the clip in screen coordinates; after
        // it, the clip would move and turn with Place.
        if (item.Clip is { } clip) canvas.ClipRect(RectOf(clip), SKClipOperation.Intersect, false);
        canvas.Concat(MatrixOf(item.Place));
        if (item.Kind == FlatKind.Glass) DrawGlass(canvas, item);
        else if (item.Kind == FlatKind.Picture) DrawPicture(canvas, item);
        canvas.Restore();
    }

    void DrawGlass(SKCanvas canvas, in FlatItem item)
    {
        var dimmed = Background.ToVector() * new Vector4(new(0.72f), 1);
        using var paint = new SKPaint { IsAntialias = true, ColorF = Straight(dimmed * item.Tint) };
        if (item.SideFade == 0) canvas.DrawRoundRect(RectOf(item.Area), item.Radius, item.Radius, paint);
    }

    void DrawPicture(SKCanvas canvas, in FlatItem item)
    {
        var tint = item.Tint;
        if (item.Texture == null)
        {
            using var plain = new SKPaint { IsAntialias = true, ColorF = Straight(tint) };
            canvas.DrawRect(RectOf(item.Area), plain);
            return;
        }

        var image = ImageOf(item.Texture);
        // Part holds fractions of the image: X = 0.25 of a 256 pixel wide image starts at pixel
        // 64.
        var part = new SKRect(item.Part.X * image.Width, item.Part.Y * image.Height, item.Part.Right * image.Width, item.Part.Top * image.Height);
        var straight = Straight(tint);
        using var colors = SKColorFilter.CreateColorMatrix(
        [
            straight.Red, 0, 0, 0, 0,
            0, straight.Green, 0, 0, 0,
            0, 0, straight.Blue, 0, 0,
            0, 0, 0, straight.Alpha, 0,
        ]);
        using var paint = new SKPaint { IsAntialias = true, ColorFilter = tint == Vector4.One ? null : colors };
        var area = item.Area;
        // Moves to the area's upper edge and flips y back, or the image would stand on its head.
        canvas.Translate(area.X, area.Top);
        canvas.Scale(1, -1);
        canvas.DrawImage(image, part, new SKRect(0, 0, area.Width, area.Height), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    SKImage ImageOf(Texture texture)
    {
        // A new entry has Version 0 and textures start at 1, so the first lookup always makes the
        // image.
        var known = painted.GetValue(texture, static _ => new());
        if (known.Version == texture.Version) return known.Image!;
        // ToImage copies the pixels, so they can be freed on return.
        using var pixels = texture.TakePixels();
        known.Image = pixels.ToImage();
        known.Version = texture.Version;
        return known.Image;
    }

    static SKRect RectOf(Box box) => new(box.X, box.Y, box.Right, box.Top);

    /// <summary>
    /// Undoes premultiplied alpha, because Skia's paint expects straight colours: (0.5, 0.5, 0.5,
    /// 0.5) becomes white at half opacity. Zero alpha gives clear instead of a division by zero.
    /// </summary>
    static SKColorF Straight(Vector4 tint) => tint.W <= 0 ? default : new(tint.X / tint.W, tint.Y / tint.W, tint.Z / tint.W, tint.W);

    /// <summary>
    /// Matrix4x4 keeps its translation in the fourth row, SKMatrix in the third column, hence the
    /// swapped indices. Depth and perspective are dropped.
    /// </summary>
    static SKMatrix MatrixOf(in Matrix4x4 place) => new(place.M11, place.M21, place.M41, place.M12, place.M22, place.M42, 0, 0, 1);

    sealed class Painted
    {
        public SKImage? Image { get; set; }

        public int Version { get; set; }
    }
}
