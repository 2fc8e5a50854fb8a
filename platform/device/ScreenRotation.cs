using Engine;

namespace Platform;

/// <summary>The orientations that the game allows on a phone. A window keeps its shape; the system's own pages grow narrow instead.</summary>
public sealed class ScreenRotation
{
    static readonly PerGame<ScreenRotation> current = new(() => new());

    public enum Turn
    {
        AutoRotation,
        Portrait,
        LandscapeLeft,
    }

    public static ScreenRotation Current => current.Value;

    public Turn Orientation { get; set; }

    public (bool Portrait, bool PortraitUpsideDown, bool LandscapeLeft, bool LandscapeRight) Allowed { get; set; } = (true, true, true, true);
}
