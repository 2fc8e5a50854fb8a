using System.Numerics;

namespace Engine;

/// <summary>Room between the edges of a layout and its children, in whole units.</summary>
public readonly record struct Padding(int Left, int Right, int Top, int Bottom)
{
    public Padding(int all)
        : this(all, all, all, all)
    {
    }
}

/// <summary>Places its children. Those that are switched off, destroyed or told to ignore it do not count.</summary>
public abstract class LayoutGroup : LayoutBehaviour, ISized
{
    [StartsFresh]
    readonly List<FlatTransform> children = [];
    [StartsFresh]
    readonly List<Slot> slots = [];
    Room width;
    Room height;

    public Padding Padding { get; set; }

    /// <summary>Where the children stand in room that none of them takes, 0 to 1 from the bottom left.</summary>
    public Vector2 Alignment { get; set; } = Flat.TopLeft;

    Room ISized.Width => width;

    Room ISized.Height => height;

    private protected List<FlatTransform> LaidOut => children;

    internal sealed override void Measure(Axis axis)
    {
        if (axis == Axis.X) ListChildren();
        var room = MeasureChildren(axis);
        var edges = Edges(axis);
        room = room with { Min = room.Min + edges, Preferred = room.Preferred + edges };
        if (axis == Axis.X) width = room;
        else height = room;
    }

    private protected abstract Room MeasureChildren(Axis axis);

    private protected float Edges(Axis axis) => axis == Axis.X ? Padding.Left + Padding.Right : Padding.Top + Padding.Bottom;

    /// <summary>Where the children start when they take that much of the room: from the left, or from the top.</summary>
    private protected float StartOf(Axis axis, float taken)
    {
        var spare = Place.Size.Along(axis) - Edges(axis) - taken;
        return axis == Axis.X ? Padding.Left + (spare * Alignment.X) : Padding.Top + (spare * (1 - Alignment.Y));
    }

    /// <summary>Puts a child that far from the left or the top, unless it was given this very place before.</summary>
    private protected void Put(int index, Axis axis, float start, float size, bool setSize)
    {
        var child = children[index];
        if (index == slots.Count) slots.Add(default);
        var slot = slots[index].Child == child ? slots[index] : new Slot { Child = child, Start = new(float.NaN), Size = new(float.NaN) };
        if (slot.Start.Along(axis) == start && slot.Size.Along(axis) == size) return;

        slots[index] = slot with { Start = slot.Start.With(axis, start), Size = slot.Size.With(axis, size) };
        var edge = axis == Axis.X ? 0 : 1;
        child.AnchorMin = child.AnchorMin.With(axis, edge);
        child.AnchorMax = child.AnchorMax.With(axis, edge);
        if (setSize) child.SizeDelta = child.SizeDelta.With(axis, size);
        var pivot = child.Pivot.Along(axis);
        var position = axis == Axis.X ? start + (size * pivot) : -start - (size * (1 - pivot));
        child.AnchoredPosition = child.AnchoredPosition.With(axis, position);
    }

    void ListChildren()
    {
        children.Clear();
        var all = Transform.Children;
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i] is FlatTransform child && child.Object is { Active: true, Destroyed: false }
                && child.Object.Get<LayoutElement>() is not { IgnoreLayout: true } && !HoldsNothing(child))
            {
                children.Add(child);
            }
        }

        if (slots.Count > children.Count) slots.RemoveRange(children.Count, slots.Count - children.Count);
    }

    /// <summary>A row whose parts are all switched off leaves no gap.</summary>
    static bool HoldsNothing(FlatTransform child)
    {
        if (child.Object.Get<LayoutGroup>() == null || child.Object.Get<Graphic>() != null) return false;
        for (var i = 0; i < child.Children.Count; i++)
        {
            if (child.Children[i].Object is { Active: true, Destroyed: false }) return false;
        }

        return true;
    }

    readonly record struct Slot
    {
        public FlatTransform? Child { get; init; }

        public Vector2 Start { get; init; }

        public Vector2 Size { get; init; }
    }
}
