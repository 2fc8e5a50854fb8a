using System.Numerics;

namespace Engine;

/// <summary>Finds the part of the window that differs from the last picture, as long as only items of the canvases change.</summary>
public sealed class ChangedArea
{
    /// <summary>In pixels. It allows for pictures being moved onto whole pixels when they are drawn.</summary>
    const float Margin = 2;

    readonly List<(ulong Print, Box Area)> shown = [];
    (ulong Room, Vector2 Window) behind;

    /// <summary>Call it for each picture that is drawn. Returns the changed area, or null when the whole picture has to be drawn.</summary>
    /// <param name="room">The fingerprint of the room.</param>
    /// <param name="prints">The fingerprint of each item.</param>
    public Box? Next(Vector2 window, ulong room, ReadOnlySpan<FlatItem> items, IReadOnlyList<ulong> prints)
    {
        var comparable = behind == (room, window) && shown.Count == items.Length;
        behind = (room, window);
        if (!comparable) shown.Clear();

        Box? changed = null;
        for (var i = 0; i < items.Length; i++)
        {
            var now = (Print: prints[i], Area: AreaOf(items[i], window));
            if (!comparable) shown.Add(now);
            if (shown[i].Print == now.Print) continue;
            changed = Around(changed ?? now.Area, Around(now.Area, shown[i].Area));
            shown[i] = now;
        }

        return changed;
    }

    static Box AreaOf(in FlatItem item, Vector2 window) =>
        item.Kind == FlatKind.Triangles ? new(0, 0, window.X, window.Y) : FlatElement.Bounds(item.Area, item.Place).Grown(Margin);

    static Box Around(Box one, Box other)
    {
        var (left, bottom) = (MathF.Floor(Math.Min(one.X, other.X)), MathF.Floor(Math.Min(one.Y, other.Y)));
        return new(left, bottom, MathF.Ceiling(Math.Max(one.Right, other.Right)) - left, MathF.Ceiling(Math.Max(one.Top, other.Top)) - bottom);
    }
}
