using Engine;

namespace Blackjack;

/// <summary>Changes a whole tree of objects at once.</summary>
public static class TransformExtensions
{
    /// <summary>Puts an object and everything below it on the layer of that name.</summary>
    public static void SetLayer(this Transform transform, string layerName)
    {
        transform.Object.Layer = RenderLayer.Named(layerName);
        foreach (var child in transform.Children) child.SetLayer(layerName);
    }
}
