using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Collects the draw items of the graphics of all canvases, in order.</summary>
public sealed class FlatDrawing
{
    readonly List<FlatItem> items = [];

    /// <summary>The position, clipping and tint of the current graphic, from which each of its items starts.</summary>
    public FlatItem Start { get; private set; }

    /// <summary>Window pixels for a unit of the present graphic, turned or not.</summary>
    public float PixelsPerUnit { get; private set; }

    /// <summary>The same while nothing moves or grows.</summary>
    public float RestingPixelsPerUnit { get; private set; }

    /// <summary>The whole window, in pixels.</summary>
    public Box Window { get; private set; }

    internal bool KeepsHidden { get; set; }

    internal ReadOnlySpan<FlatItem> Items => CollectionsMarshal.AsSpan(items);

    public void Add(in FlatItem item)
    {
        // What is behind need not even be drawn.
        if (!KeepsHidden && item.Hides(Window)) items.Clear();
        items.Add(item);
    }

    /// <summary>
    /// Adds a picture that was painted for a certain size. At that size it stands on whole pixels, one for one; while the
    /// graphic grows or turns, it is drawn like any other.
    /// </summary>
    /// <param name="left">The distance of the picture's left edge from that of <paramref name="area"/>, in painted pixels.</param>
    /// <param name="top">The distance of its upper edge below that of <paramref name="area"/>, in painted pixels.</param>
    public void AddPainted(Texture texture, float paintedPixelsPerUnit, Box area, int left, int top, Vector4 tint)
    {
        var place = Start.Place;
        var item = Start with { Kind = FlatKind.Picture, Texture = texture, Part = FlatItem.WholePicture, Tint = tint };
        if (MathF.Abs(place.M11 - paintedPixelsPerUnit) < paintedPixelsPerUnit * 1e-4f && MathF.Abs(place.M12) < 1e-4f)
        {
            var corner = Vector3.Transform(new Vector3(area.X, area.Top, 0), place);
            var (x, y) = (MathF.Round(corner.X) + left, MathF.Round(corner.Y) - top);
            items.Add(item with { Place = Matrix4x4.Identity, Area = new(x, y - texture.Height, texture.Width, texture.Height) });
            return;
        }

        var size = new Vector2(texture.Width, texture.Height) / paintedPixelsPerUnit;
        var upper = area.Top - (top / paintedPixelsPerUnit);
        items.Add(item with { Area = new(area.X + (left / paintedPixelsPerUnit), upper - size.Y, size.X, size.Y) });
    }

    internal void Begin(Vector2 window)
    {
        items.Clear();
        Window = new(0, 0, window.X, window.Y);
    }

    internal void Draw(in FlatElement element)
    {
        var place = element.Place;
        var pixels = new Vector2(place.M11, place.M12).Length();
        var tint = element.Graphic.PremultipliedTint(element.Alpha);
        if (pixels <= 0 || tint.W <= 0) return;

        var reach = element.Graphic.Reach * pixels;
        var seen = FlatElement.Bounds(element.Graphic.Object.Place().Rect, place).Grown(reach);
        var room = element.Clip is { } clip ? clip.Shared(Window) : Window;
        if (!float.IsInfinity(reach) && seen.Shared(room) is { Width: <= 0 } or { Height: <= 0 }) return;

        Start = new() { Place = place, Clip = element.Clip, Tint = tint, Part = FlatItem.WholePicture };
        PixelsPerUnit = pixels;
        RestingPixelsPerUnit = element.RestingPixelsPerUnit;
        element.Graphic.Draw(this);
    }
}
