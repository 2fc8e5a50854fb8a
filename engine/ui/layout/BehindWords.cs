namespace Engine;

/// <summary>Stays just after the text of its row, however long that is in the player's language.</summary>
public sealed class BehindWords : LayoutBehaviour
{
    internal override void Measure(Axis axis)
    {
    }

    internal override void Arrange(Axis axis)
    {
        if (axis == Axis.Y || Place.Parent is not FlatTransform row || row.Object.Get<ControlSkin>() is not { } words) return;
        Object.At(Flat.Left, Math.Min(words.PreferredWidth, row.Size.X - RowParts.FromEdge - words.Face.Value), 0, Place.Size.X, Place.Size.Y);
    }
}
