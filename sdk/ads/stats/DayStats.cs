using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What happened on one day. Revenues are per thousand.</summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed class DayStats
{
    [JsonProperty("interstitial_impression_count")]
    public int InterstitialImpressionCount { get; set; }

    [JsonProperty("rewarded_video_impression_count")]
    public int RewardedVideoImpressionCount { get; set; }

    [JsonProperty("banner_impression_count")]
    public int BannerImpressionCount { get; set; }

    /// <summary>Of the year, in UTC.</summary>
    [JsonProperty("day")]
    public int Day { get; set; } = -1;

    [JsonProperty("session_count")]
    public int SessionCount { get; set; }

    [JsonProperty("game_start_count")]
    public int GameStartCount { get; set; }

    [JsonProperty("interstitial_revenues")]
    public List<double> InterstitialRevenues { get; set; } = [];

    [JsonProperty("rewarded_video_revenues")]
    public List<double> RewardedVideoRevenues { get; set; } = [];

    [JsonProperty("ml_cpm_ad_request_count")]
    public int MLCpmRequestCount { get; set; }

    [JsonProperty("ml_cpm_ad_request_success_count")]
    public int MLCpmRequestSuccessCount { get; set; }

    [JsonProperty("ml_cpm_interstitial_revenues")]
    public List<double> MLCpmInterstitialRevenues { get; set; } = [];

    [JsonProperty("ml_cpm_rewarded_video_revenues")]
    public List<double> MLCpmRewardedVideoRevenues { get; set; } = [];
}
