namespace Engine;

/// <summary>How one kind of control is painted.</summary>
/// <param name="Paint">Paints it in any state.</param>
/// <param name="Width">Tells how wide it has to be for what it shows; without it, it takes any width.</param>
public sealed record ControlLook(ControlPainter Paint, ControlWidth? Width = null)
{
    /// <summary>How far its shadow or glow goes over its edges, in design units. Less costs less to draw.</summary>
    public float Reach { get; init; }

    /// <summary>It looks the same from left to right, so only a strip of it is painted.</summary>
    public bool EvenAcross { get; init; }

    /// <summary>On the table it is a pane of glass, behind which the table is seen blurred.</summary>
    public bool Glass { get; init; }

    /// <summary>How much of each side such a pane takes to fade out, 0 to 0.5.</summary>
    public float SideFade { get; init; }
}
