using Engine;

namespace KestRune.TechArt;

/// <summary>Holds the way to the rest of the SDK. A host may put its own there, or none.</summary>
public static class TechArtProxy
{
    static readonly PerGame<ITechArtProxy?> instance = new(() => new PlatformTechArtProxy());

    public static ITechArtProxy? Instance
    {
        get => instance.Value;
        set => instance.Value = value;
    }
}
