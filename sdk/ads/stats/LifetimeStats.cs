using Engine;
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What happened since the game was installed. The counters live in the stored settings, the history in a file.</summary>
[JsonObject(MemberSerialization.OptIn, ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed class LifetimeStats
{
    const string FunnelIdKey = "KRN_AdManager_FunnelIdCounter";
    const string InterstitialsKey = "KRN_AdManager_InterstitialImpressionLifetimeCount";
    const string RewardedVideosKey = "KRN_AdManager_RewardedImpressionLifetimeCount";
    const string BannersKey = "KRN_AdManager_BannerImpressionLifetimeCount";

    /// <summary>The funnel id of the last request of any unit.</summary>
    public int FunnelId
    {
        get => Settings.GetInt(FunnelIdKey);
        set => Settings.SetInt(FunnelIdKey, value);
    }

    public int InterstitialImpressionCount
    {
        get => Settings.GetInt(InterstitialsKey);
        set => Settings.SetInt(InterstitialsKey, value);
    }

    public int RewardedVideoImpressionCount
    {
        get => Settings.GetInt(RewardedVideosKey);
        set => Settings.SetInt(RewardedVideosKey, value);
    }

    public int BannerImpressionCount
    {
        get => Settings.GetInt(BannersKey);
        set => Settings.SetInt(BannersKey, value);
    }

    [JsonProperty("ml_cpm")]
    public MLCpmData MLCpm { get; set; } = new();

    static StoredSettings Settings => RunningGame.Current.Settings;
}
