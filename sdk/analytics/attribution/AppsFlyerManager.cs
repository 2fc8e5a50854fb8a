using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

public sealed class AppsFlyerManager
{
    readonly StoredAttribution stored = new("AppsFlyer");

    public string MediaSource => stored.MediaSource;

    public string Campaign => stored.Campaign;

    public Dictionary<string, JToken?>? RawAttributionData => stored.RawAttributionData;
}
