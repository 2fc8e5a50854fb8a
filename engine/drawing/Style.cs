namespace Engine;

/// <summary>
/// How everything flat looks: letters, colours, sizes, motions and one painter for each kind of control. The plain values
/// here make any screen readable; a game fills in its own at its start.
/// </summary>
public sealed partial class Style
{
    /// <summary>Room around every painted control for its shadow and glow, in design units.</summary>
    public const float Bleed = 40;
}
