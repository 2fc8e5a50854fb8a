namespace Engine;

/// <summary>
/// Stands in one fixed place while the window is wide and in another while it is tall. Not for an element that a layout or
/// another component places.
/// </summary>
public sealed class TwoPlaces : LayoutBehaviour
{
    bool? shownWide;

    public Standing Wide { get; set; }

    public Standing Tall
    {
        get;
        set => (field, shownWide) = (value, null);
    }

    internal override void Measure(Axis axis)
    {
    }

    internal override void Arrange(Axis axis)
    {
        var wide = Game.Screen.IsWide;
        if (wide == shownWide) return;
        shownWide = wide;
        var now = wide ? Wide : Tall;
        if (now.Width == Standing.WholeWidth) Object.Stretched(now.Anchor, MathF.Abs(now.Y), now.Height);
        else Object.At(now.Anchor, now.X, now.Y, now.Width, now.Height);
        if (now.TextSize == 0) return;
        if (Get<ControlSkin>() is { } skin) skin.Face = skin.Face with { TextSize = now.TextSize };
        if (Get<Label>() is { } label) label.Format = label.Format with { Size = now.TextSize };
    }
}
