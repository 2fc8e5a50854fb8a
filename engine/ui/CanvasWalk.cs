/*
 * Turns the registered canvases into two flat lists that Canvases works through: the layouts to
 * run, and the graphics to draw and to search for touches. Layouts are collected and run first,
 * because the elements record places in window pixels that a layout may still change. The walk for
 * elements passes its State down by value, so what a group, mask or zoom changes reaches the
 * objects below it but not its siblings.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Goes through all canvases in their drawing order and lists the graphics on them. Nothing is allocated once the lists have grown.
/// </summary>
sealed class CanvasWalk
{
    /// <summary>
    /// In the order in which they were enabled, which decides between canvases of equal Order.
    /// </summary>
    readonly List<Canvas> canvases = [];
    readonly List<Canvas> inOrder = [];
    readonly List<FlatElement> elements = [];
    readonly List<LayoutBehaviour> layouts = [];

    /// <summary>In drawing order, the last one in front.</summary>
    public ReadOnlySpan<FlatElement> Elements => CollectionsMarshal.AsSpan(elements);

    /// <summary>All that lay something out, parents before their children.</summary>
    public List<LayoutBehaviour> Layouts => layouts;

    public void Add(Canvas canvas) => canvases.Add(canvas);

    public void Remove(Canvas canvas) => canvases.Remove(canvas);

    public void FitToWindow(Vector2 window)
    {
        foreach (var canvas in canvases) canvas.FitToWindow(window);
    }

    public void CollectLayouts()
    {
        layouts.Clear();
        foreach (var canvas in canvases)
        {
            // Nested canvases are reached from their root; starting at them too would list their
            // layouts twice.
            if (!canvas.Destroyed && canvas.IsRoot) CollectLayouts(canvas.Object);
        }
    }

    /// <summary>
    /// Canvases measures this list backwards and arranges it forwards, so children are measured
    /// before their parent and arranged after it.
    /// </summary>
    void CollectLayouts(SceneObject from)
    {
        if (!from.Active || from.Destroyed) return;

        // An element is sized first, and then divides its size among its children.
        AddLayouts(from, groups: false);
        AddLayouts(from, groups: true);

        var children = from.Transform.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is FlatTransform) CollectLayouts(children[i].Object);
        }
    }

    /// <summary>
    /// Refills the list behind Elements, so a span taken earlier must not be used afterwards.
    /// </summary>
    public void CollectElements()
    {
        elements.Clear();
        SortCanvases();
        foreach (var canvas in inOrder) Collect(canvas.Object, StateAbove(canvas), canvas);
    }

    void AddLayouts(SceneObject from, bool groups)
    {
        for (var i = 0; i < from.Components.Count; i++)
        {
            if (from.Components[i] is LayoutBehaviour { Enabled: true, Destroyed: false } layout && layout is LayoutGroup == groups)
            {
                layouts.Add(layout);
            }
        }
    }

    /// <summary>
    /// Inserts each canvas after those of equal Order. For orders 0, 5, 0 the last one passes the
    /// 5, stops at the first 0 and lands at index 1.
    /// </summary>
    void SortCanvases()
    {
        inOrder.Clear();
        foreach (var canvas in canvases)
        {
            if (!canvas.ActiveAndEnabled || !canvas.StandsAlone) continue;
            var place = inOrder.Count;
            while (place > 0 && inOrder[place - 1].Order > canvas.Order) place--;
            inOrder.Insert(place, canvas);
        }
    }

    /// <summary>Groups reach into canvases with an order of their own; masks do not.</summary>
    static State StateAbove(Canvas canvas)
    {
        var root = canvas.Root;
        var state = new State { Alpha = 1, Blocks = true, Root = root, PixelsPerUnit = root.PixelsPerUnit };
        // Begins at the parent, as Collect applies the group and zoom on the canvas's own object;
        // counting them here too would fade it twice.
        for (var above = canvas.Transform.Parent; above != null; above = above.Parent)
        {
            if (above.Object.Get<CanvasGroup>() is { Enabled: true } group) state = state.Under(group);
            if (above.Object.Get<Zoomed>() is { Enabled: true } zoomed) state.PixelsPerUnit *= zoomed.Factor;
        }

        return state;
    }

    void Collect(SceneObject from, State state, Canvas start)
    {
        if (!from.Active || from.Destroyed || from.Transform is not FlatTransform place) return;

        var components = from.Components;
        Mask? mask = null;
        // State is gathered before any graphic is listed, so a group counts wherever it stands
        // among the components.
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i].Destroyed) continue;
            if (components[i] is Canvas canvas)
            {
                // Leaves out the object and everything below it. A canvas with its own order has
                // its own entry in inOrder, and would otherwise be listed twice.
                if (!canvas.Enabled || (canvas != start && canvas.OverridesOrder)) return;
                // Set anew, not combined: a nested canvas without an enabled TouchReceiver takes
                // no touches, even if the one around it does.
                state.Touchable = from.Get<TouchReceiver>() is { Enabled: true };
            }
            else if (components[i] is CanvasGroup { Enabled: true } group)
            {
                state = state.Under(group);
            }
            else if (components[i] is Mask { Enabled: true } found)
            {
                mask = found;
            }
            else if (components[i] is Zoomed { Enabled: true } zoomed)
            {
                state.PixelsPerUnit *= zoomed.Factor;
            }
        }

        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is Graphic { Enabled: true, Destroyed: false } graphic) elements.Add(Element(graphic, place, state));
        }

        // Comes after the graphics, so a mask cuts what is below it but not the pictures on its
        // own object.
        if (mask != null)
        {
            var bounds = FlatElement.Bounds(place.Rect, place.World * state.Root.ToWindow);
            state.Clip = state.Clip?.Shared(bounds) ?? bounds;
        }

        var children = place.Children;
        for (var i = 0; i < children.Count; i++) Collect(children[i].Object, state, start);
    }

    static FlatElement Element(Graphic graphic, FlatTransform place, in State state) => new()
    {
        Graphic = graphic,
        Place = place.World * state.Root.ToWindow,
        Clip = graphic.Maskable ? state.Clip : null,
        Alpha = state.Alpha,
        RestingPixelsPerUnit = state.PixelsPerUnit,
        Touchable = state.Touchable && state.Blocks && graphic.Touchable,
    };

    struct State
    {
        public required Canvas Root;
        public float PixelsPerUnit;
        public Box? Clip;
        public float Alpha;
        public bool Touchable;
        public bool Blocks;

        /// <summary>
        /// Alpha multiplies, so 0.5 within 0.5 gives 0.25. Once a group lets touches through, none
        /// below it can block them again.
        /// </summary>
        public readonly State Under(CanvasGroup group) =>
            this with { Alpha = Alpha * group.Alpha, Blocks = Blocks && group.BlocksTouches };
    }
}
