using System.Numerics;

namespace Engine;

/// <summary>
/// Where an element stands on a canvas. Two anchors, given as fractions of the parent's rectangle, say which edges it is pinned to; the
/// rest is measured from there. The local and the anchored position always agree.
/// </summary>
public sealed class FlatTransform : Transform
{
    static readonly Vector2 Half = new(0.5f);

    Vector2 anchorMin = Half;
    Vector2 anchorMax = Half;
    Vector2 pivot = Half;
    Vector2 anchoredPosition;
    Vector2 sizeDelta = new(100);
    float depth;

    Box rect;
    Vector2 origin;
    bool stale = true;

    /// <summary>The anchor of the lower left corner, 0 to 1 of the parent.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    /// <summary>The anchor of the upper right corner. The offsets from the anchors stay when they move.</summary>
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    /// <summary>The point that position, rotation and scale refer to, 0 to 1 of the element itself. Changing it moves the element.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>The pivot's offset from the corresponding point between the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Set(ref anchoredPosition, value);
    }

    /// <summary>How much larger the element is than the room between its anchors; its size when they stand together.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - (sizeDelta * pivot);
        set
        {
            var grown = OffsetMin - value;
            SizeDelta += grown;
            AnchoredPosition -= grown * (Vector2.One - pivot);
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + (sizeDelta * (Vector2.One - pivot));
        set
        {
            var grown = value - OffsetMax;
            SizeDelta += grown;
            AnchoredPosition += grown * pivot;
        }
    }

    /// <summary>The element seen from its pivot, in its own units.</summary>
    public Box Rect
    {
        get
        {
            Refresh();
            return rect;
        }
    }

    /// <summary>Setting it leaves the anchors where they are.</summary>
    public Vector2 Size
    {
        get => new(Rect.Width, Rect.Height);
        set => SizeDelta = value - (ParentSize * (anchorMax - anchorMin));
    }

    /// <summary>From its own units to window pixels.</summary>
    public Matrix4x4 ToWindow => World * (Object.GetAbove<Canvas>()?.Root.ToWindow ?? Matrix4x4.Identity);

    public override Vector3 LocalPosition
    {
        get
        {
            Refresh();
            return new(origin + anchoredPosition, depth);
        }

        set
        {
            Refresh();
            if (depth != value.Z)
            {
                depth = value.Z;
                Moved();
            }

            AnchoredPosition = new Vector2(value.X, value.Y) - origin;
        }
    }

    Vector2 ParentSize => Parent is FlatTransform parent ? parent.Size : Vector2.Zero;

    /// <summary>Bottom left, top left, top right and bottom right, in the world.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var area = Rect;
        var world = World;
        corners[0] = Vector3.Transform(new Vector3(area.X, area.Y, 0), world);
        corners[1] = Vector3.Transform(new Vector3(area.X, area.Top, 0), world);
        corners[2] = Vector3.Transform(new Vector3(area.Right, area.Top, 0), world);
        corners[3] = Vector3.Transform(new Vector3(area.Right, area.Y, 0), world);
    }

    /// <summary>The point of the element, in its own units from its pivot, that lies at a window pixel.</summary>
    public Vector2 FromWindow(Vector2 pixel) =>
        Matrix4x4.Invert(ToWindow, out var back) ? Vector2.Transform(pixel, back) : Vector2.Zero;

    protected internal override void Moved()
    {
        // The position and the world matrix are cached separately, and either may have been refreshed without the other.
        if (!stale)
        {
            stale = true;
            for (var i = 0; i < Children.Count; i++) Children[i].Moved();
        }

        base.Moved();
    }

    protected override Transform NewOfSameKind() => new FlatTransform();

    protected override void CopyTo(Transform copy)
    {
        var flat = (FlatTransform)copy;
        (flat.anchorMin, flat.anchorMax, flat.pivot) = (anchorMin, anchorMax, pivot);
        (flat.anchoredPosition, flat.sizeDelta, flat.depth) = (anchoredPosition, sizeDelta, depth);
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Moved();
    }

    void Refresh()
    {
        if (!stale) return;
        var parent = Parent is FlatTransform flat ? flat.Rect : default;
        var room = new Vector2(parent.Width, parent.Height);
        var size = (room * (anchorMax - anchorMin)) + sizeDelta;
        origin = new Vector2(parent.X, parent.Y) + (room * (anchorMin + ((anchorMax - anchorMin) * pivot)));
        rect = new(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
        stale = false;
    }
}
