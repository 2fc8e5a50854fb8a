using Engine;
using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

/// <summary>Which advertisement brought the player, as an attribution service last told.</summary>
public sealed class StoredAttribution(string service)
{
    public string MediaSource => RunningGame.Current.Settings.GetText($"KRN_{service}_MediaSource");

    public string Campaign => RunningGame.Current.Settings.GetText($"KRN_{service}_Campaign");

    /// <summary>Everything that the service said; nothing when it said nothing.</summary>
    public Dictionary<string, JToken?>? RawAttributionData =>
        StoredSettingsEx.GetObject<Dictionary<string, JToken?>?>($"KRN_{service}_RawAttributionData", null);
}
