namespace Engine;

/// <summary>Stands behind the words of the control that it lies on, however long they are in the player's language.</summary>
public sealed class BehindWords : LayoutBehaviour
{
    internal override void Measure(Axis axis)
    {
    }

    internal override void Arrange(Axis axis)
    {
        if (axis == Axis.X && Place.Parent?.Object.Get<ControlSkin>() is { } words)
            Object.At(Flat.Left, words.PreferredWidth, 0, Place.Size.X, Place.Size.Y);
    }
}
