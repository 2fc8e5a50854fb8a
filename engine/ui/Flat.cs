using System.Numerics;

namespace Engine;

/// <summary>Short ways to build the object tree of a screen.</summary>
public static class Flat
{
    public static readonly Vector2 TopLeft = new(0, 1);
    public static readonly Vector2 Top = new(0.5f, 1);
    public static readonly Vector2 TopRight = new(1, 1);
    public static readonly Vector2 Left = new(0, 0.5f);
    public static readonly Vector2 Middle = new(0.5f, 0.5f);
    public static readonly Vector2 Right = new(1, 0.5f);
    public static readonly Vector2 BottomLeft = new(0, 0);
    public static readonly Vector2 Bottom = new(0.5f, 0);
    public static readonly Vector2 BottomRight = new(1, 0);

    /// <summary>Between groups in a tall window.</summary>
    internal const float TallGap = 20;

    /// <summary>An object that stands on a canvas.</summary>
    public static SceneObject New(string name, params ReadOnlySpan<Component> components)
    {
        var made = new SceneObject(name, new FlatTransform());
        foreach (var component in components) made.Add(component);
        return made;
    }

    /// <summary>The transform of an object that was made to stand on a canvas.</summary>
    public static FlatTransform Place(this SceneObject element) => element.Transform as FlatTransform
        ?? throw new InvalidOperationException($"\"{element.Name}\" cannot stand on a canvas: make it with Flat.New.");

    /// <summary>Pins a point of the element to the same point of its parent, at this offset to the right and up.</summary>
    public static SceneObject At(this SceneObject element, Vector2 anchor, float x, float y, float width, float height)
    {
        var place = element.Place();
        place.AnchorMin = place.AnchorMax = place.Pivot = anchor;
        place.AnchoredPosition = new(x, y);
        place.SizeDelta = new(width, height);
        return element;
    }

    /// <summary>As <see cref="At"/>, while the window is wide; its letters may have a size of their own.</summary>
    public static SceneObject InWide(this SceneObject element, Vector2 anchor, float x, float y, float width, float height, float textSize = 0)
    {
        element.TwoPlaces().Wide = new(anchor, x, y, width, height, textSize);
        return element.At(anchor, x, y, width, height);
    }

    /// <summary>The same while it is tall.</summary>
    public static SceneObject InTall(this SceneObject element, Vector2 anchor, float x, float y, float width, float height, float textSize = 0)
    {
        element.TwoPlaces().Tall = new(anchor, x, y, width, height, textSize);
        return element;
    }

    /// <summary>Fills its parent, but for these distances from its edges.</summary>
    public static SceneObject Filling(this SceneObject element, float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        var place = element.Place();
        (place.AnchorMin, place.AnchorMax) = (Vector2.Zero, Vector2.One);
        place.OffsetMin = new(left, bottom);
        place.OffsetMax = new(-right, -top);
        return element;
    }

    /// <summary>A band from side to side, at the upper or the lower edge of its parent.</summary>
    public static SceneObject Stretched(this SceneObject element, Vector2 edge, float distance, float height)
    {
        var place = element.Place();
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, edge.Y), new(1, edge.Y), edge);
        (place.AnchoredPosition, place.SizeDelta) = (new(0, edge.Y == 0 ? distance : -distance), new(0, height));
        return element;
    }

    /// <summary>Sets its size, also for layouts. A side of 0 is sized by its content.</summary>
    public static SceneObject Sized(this SceneObject element, float width, float height)
    {
        element.Place().SizeDelta = new(width, height);
        var room = element.Get<LayoutElement>() ?? element.Add<LayoutElement>();
        (room.MinWidth, room.PreferredWidth) = width > 0 ? (width, width) : (-1, -1);
        (room.MinHeight, room.PreferredHeight) = height > 0 ? (height, height) : (-1, -1);
        return element;
    }

    /// <summary>Has another height in layouts while the window is tall.</summary>
    public static SceneObject TallHeight(this SceneObject element, float height)
    {
        (element.Get<LayoutElement>() ?? element.Add<LayoutElement>()).TallHeight = height;
        return element;
    }

    /// <summary>Equally wide columns in a wide window, one below the other in a tall one.</summary>
    public static SceneObject Columns(float gap, params ReadOnlySpan<SceneObject> columns)
    {
        // Equal, tiny preferred widths give all columns the same share.
        foreach (var column in columns) column.Sized(1, 0);
        var layout = new ColumnsLayout { Spacing = gap, TallSpacing = TallGap, ControlsWidth = true, ControlsHeight = true, ExpandsWidth = true };
        return New("Columns", layout).With(columns);
    }

    /// <summary>Children one below the other, each as wide as the column and as high as it wants to be.</summary>
    public static SceneObject Column(float gap, params ReadOnlySpan<SceneObject> children) =>
        New("Column", new VerticalLayout { Spacing = gap, ControlsWidth = true, ControlsHeight = true, ExpandsWidth = true }).With(children);

    /// <summary>Children side by side, each as wide and as high as it wants to be.</summary>
    public static SceneObject Row(float gap, params ReadOnlySpan<SceneObject> children) =>
        New("Row", new HorizontalLayout { Spacing = gap, Alignment = Left, ControlsWidth = true, ControlsHeight = true }).With(children);

    /// <summary>Shows as much of a content as there is room for; the player scrolls to the rest.</summary>
    public static SceneObject Scrolling(string name, SceneObject content)
    {
        content.Filling();
        content.Place().AnchorMin = new(0, 1);
        content.Place().Pivot = Top;
        content.Add(new FitToContent { Height = Fit.Preferred });
        return New(name, new Picture(Color.Clear), new Mask(), new ScrollView(content)).With(content);
    }

    /// <summary>Adds children in this order, the later ones in front, and gives the parent back.</summary>
    public static SceneObject With(this SceneObject parent, params ReadOnlySpan<SceneObject> children)
    {
        foreach (var child in children) parent.Add(child);
        return parent;
    }

    static TwoPlaces TwoPlaces(this SceneObject element) => element.Get<TwoPlaces>() ?? element.Add<TwoPlaces>();
}
