/*
 * Adds to the counts shared with a day those that exist for a session alone, and fixes where they
 * stand in the JSON. The serializer sorts by Order across base and derived class, so groups 2 and
 * 4 fall between the base's 1, 3 and 5. Changing an Order moves the member in the written file.
 */
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What happened in one session. Lengths are in seconds, timestamps in Unix milliseconds.</summary>
public sealed class SessionStats : PeriodStats
{
    /// <summary>
    /// Without an Order, Json.NET sorts a member as -1, so the two opportunity counts are written
    /// ahead of the base's impression counts at 1.
    /// </summary>
    [JsonProperty("interstitial_opportunity_count")]
    public int InterstitialOpportunityCount { get; set; }

    [JsonProperty("rewarded_video_opportunity_count")]
    public int RewardedVideoOpportunityCount { get; set; }

    /// <summary>
    /// Order 2 puts this group after the impression counts (1) and before the revenue lists (3).
    /// </summary>
    [JsonProperty("session_resume_fresh_count", Order = 2)]
    public int SessionResumeFreshCount { get; set; }

    [JsonProperty("session_resume_background_count", Order = 2)]
    public int SessionResumeBackgroundCount { get; set; }

    [JsonProperty("last_interstitial_finished_timestamp", Order = 2)]
    public long LastInterstitialFinishedTimestamp { get; set; }

    [JsonProperty("last_rewarded_video_finished_timestamp", Order = 2)]
    public long LastRewardedVideoFinishedTimestamp { get; set; }

    [JsonProperty("last_interstitial_length", Order = 2)]
    public float LastInterstitialLength { get; set; }

    [JsonProperty("last_rewarded_video_length", Order = 2)]
    public float LastRewardedVideoLength { get; set; }

    [JsonProperty("total_interstitial_length", Order = 2)]
    public float TotalInterstitialLength { get; set; }

    [JsonProperty("total_rewarded_video_length", Order = 2)]
    public float TotalRewardedVideoLength { get; set; }

    [JsonProperty("interstitial_click_count", Order = 2)]
    public int InterstitialClickCount { get; set; }

    [JsonProperty("rewarded_video_click_count", Order = 2)]
    public int RewardedVideoClickCount { get; set; }

    [JsonProperty("interstitial_close_count", Order = 2)]
    public int InterstitialCloseCount { get; set; }

    [JsonProperty("rewarded_video_close_count", Order = 2)]
    public int RewardedVideoCloseCount { get; set; }

    /// <summary>
    /// Order 4 puts this group after the revenue lists (3) and before the ml_cpm members (5).
    /// </summary>
    [JsonProperty("total_game_length", Order = 4)]
    public float TotalGameLength { get; set; }

    [JsonProperty("game_end_win_count", Order = 4)]
    public int GameEndWinCount { get; set; }

    [JsonProperty("game_end_lose_count", Order = 4)]
    public int GameEndLoseCount { get; set; }

    [JsonProperty("game_end_other_count", Order = 4)]
    public int GameEndOtherCount { get; set; }

    [JsonProperty("game_end_win_streak_count", Order = 4)]
    public int GameEndWinStreakCount { get; set; }

    [JsonProperty("game_end_lose_streak_count", Order = 4)]
    public int GameEndLoseStreakCount { get; set; }

    /// <summary>
    /// Include overrides the Ignore inherited from the base class: before a placement is known the
    /// key is still written, with null.
    /// </summary>
    [JsonProperty("last_interstitial_placement_id", NullValueHandling = NullValueHandling.Include, Order = 4)]
    public string? LastInterstitialPlacementId { get; set; }
}
