using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What is counted both for a day and for a session. Revenues are per thousand ads.</summary>
/// <remarks>
/// The files have a fixed order of members. These use the orders 1, 3 and 5, so that the subclasses can put theirs between them.
/// </remarks>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public abstract class PeriodStats
{
    [JsonProperty("interstitial_impression_count", Order = 1)]
    public int InterstitialImpressionCount { get; set; }

    [JsonProperty("rewarded_video_impression_count", Order = 1)]
    public int RewardedVideoImpressionCount { get; set; }

    [JsonProperty("banner_impression_count", Order = 1)]
    public int BannerImpressionCount { get; set; }

    [JsonProperty("interstitial_revenues", Order = 3)]
    public List<double> InterstitialRevenues { get; set; } = [];

    [JsonProperty("rewarded_video_revenues", Order = 3)]
    public List<double> RewardedVideoRevenues { get; set; } = [];

    [JsonProperty("ml_cpm_ad_request_count", Order = 5)]
    public int MLCpmRequestCount { get; set; }

    [JsonProperty("ml_cpm_ad_request_success_count", Order = 5)]
    public int MLCpmRequestSuccessCount { get; set; }

    [JsonProperty("ml_cpm_interstitial_revenues", Order = 5)]
    public List<double> MLCpmInterstitialRevenues { get; set; } = [];

    [JsonProperty("ml_cpm_rewarded_video_revenues", Order = 5)]
    public List<double> MLCpmRewardedVideoRevenues { get; set; } = [];
}
