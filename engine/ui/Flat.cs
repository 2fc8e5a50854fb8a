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

    /// <summary>Holds on to one point of the parent with the same point of its own, that far right and up.</summary>
    public static SceneObject At(this SceneObject element, Vector2 anchor, float x, float y, float width, float height)
    {
        var place = element.Place();
        place.AnchorMin = place.AnchorMax = place.Pivot = anchor;
        place.AnchoredPosition = new(x, y);
        place.SizeDelta = new(width, height);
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

    /// <summary>Adds children in this order, the later ones in front, and gives the parent back.</summary>
    public static SceneObject With(this SceneObject parent, params ReadOnlySpan<SceneObject> children)
    {
        foreach (var child in children) parent.Add(child);
        return parent;
    }
}
