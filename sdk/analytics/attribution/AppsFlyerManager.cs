using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

public sealed class AppsFlyerManager
{
    readonly StoredAttribution stored = new("AppsFlyer");

    /// <summary>Set by the ads module, which counts for that event itself.</summary>
    public bool DisablePlatformGcProEvent { get; set; }

    public string MediaSource => stored.MediaSource;

    public string Campaign => stored.Campaign;

    public Dictionary<string, JToken?>? RawAttributionData => stored.RawAttributionData;
}
