using Engine;
using Newtonsoft.Json.Linq;

namespace KestRune.Analytics;

/// <summary>Which advertisement brought the player, as an attribution service last told.</summary>
public sealed class StoredAttribution(string service)
{
    readonly string mediaSourceKey = $"KRN_{service}_MediaSource";
    readonly string campaignKey = $"KRN_{service}_Campaign";
    readonly string rawDataKey = $"KRN_{service}_RawAttributionData";

    public string MediaSource
    {
        get => RunningGame.Current.Settings.GetText(mediaSourceKey);
        set => RunningGame.Current.Settings.SetText(mediaSourceKey, value);
    }

    public string Campaign
    {
        get => RunningGame.Current.Settings.GetText(campaignKey);
        set => RunningGame.Current.Settings.SetText(campaignKey, value);
    }

    /// <summary>Everything that the service said; null before it has reported.</summary>
    public Dictionary<string, JToken?>? RawAttributionData
    {
        get => StoredSettingsEx.GetObject<Dictionary<string, JToken?>?>(rawDataKey, null);
        set => StoredSettingsEx.SetObject(rawDataKey, value);
    }
}
