namespace Engine;

/// <summary>
/// Fills its parent with units of another size: a screen that is written once, for a wide window, stands larger in a tall one.
/// </summary>
public sealed class Zoomed : LayoutBehaviour
{
    /// <summary>A fixed zoom for windows of any shape. Without it, a tall window takes the style's.</summary>
    public float? Always { get; set; }

    /// <summary>In a parent that is lower than this, everything stands smaller.</summary>
    public float LeastHeight { get; set; }

    internal float Factor
    {
        get
        {
            var factor = Always ?? (Game.Screen.IsWide ? 1 : Game.Style.TallZoom);
            return LeastHeight > 0 && Place.Parent is FlatTransform parent ? Math.Min(factor, parent.Size.Y / LeastHeight) : factor;
        }
    }

    internal override void Measure(Axis axis)
    {
    }

    internal override void Arrange(Axis axis)
    {
        if (Place.Parent is not FlatTransform parent) return;
        Place.LocalScale = new(Factor);
        Place.Size = Place.Size.With(axis, parent.Size.Along(axis) / Factor);
    }
}
