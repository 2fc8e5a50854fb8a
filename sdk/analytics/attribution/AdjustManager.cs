using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

public sealed class AdjustManager : IAdjustManager
{
    readonly StoredAttribution stored = new("Adjust");

    public string MediaSource => stored.MediaSource;

    public string Campaign => stored.Campaign;

    public Dictionary<string, JToken?>? RawAttributionData => stored.RawAttributionData;
}
