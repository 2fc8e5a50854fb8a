namespace Engine;

/// <summary>Stands in one place while the window is wide and in another while it is tall.</summary>
public sealed class TwoPlaces : LayoutBehaviour
{
    bool? shownWide;

    public Standing Wide { get; set; }

    public Standing Tall
    {
        get;
        set => (field, shownWide) = (value, null);
    }

    /// <summary>A window is wide when it is so many times as wide as high.</summary>
    public float WideFrom { get; set; } = 1;

    internal override void Measure(Axis axis)
    {
    }

    internal override void Arrange(Axis axis)
    {
        var window = Game.Screen.Size;
        var wide = window.X >= window.Y * WideFrom;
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
