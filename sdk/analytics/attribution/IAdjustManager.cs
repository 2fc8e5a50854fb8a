using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

public interface IAdjustManager
{
    string MediaSource { get; }

    string Campaign { get; }

    Dictionary<string, JToken?>? RawAttributionData { get; }
}
