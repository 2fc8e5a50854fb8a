using Kestrune.Ads;
using Kestrune.Analytics;

namespace KestRune.TechArt;

/// <summary>What the user interface needs of the rest of the SDK.</summary>
public interface ITechArtProxy
{
    event Action? RemoteConfigUpdated;

    /// <summary>The services behind it are ready.</summary>
    bool Initialized { get; }

    IAnalytics Analytics { get; }

    IAdManager AdManager { get; }

    /// <summary>Null where the configuration names none.</summary>
    DpiOverridesConfig? GetDpiOverrides();
}
