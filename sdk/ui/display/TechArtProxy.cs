using Engine;

namespace KestRune.TechArt;

/// <summary>Holds the UI's access to the rest of the SDK. A host may replace it, or set null.</summary>
public static class TechArtProxy
{
    static readonly PerGame<ITechArtProxy?> instance = new(() => new PlatformTechArtProxy());

    public static ITechArtProxy? Instance
    {
        get => instance.Value;
        set => instance.Value = value;
    }
}
