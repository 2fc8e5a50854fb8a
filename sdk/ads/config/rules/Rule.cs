using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What must have passed since the last ad: time, or steps of one of the game's counters.</summary>
public sealed class Rule
{
    /// <summary>"time_based" or "custom"; a rule of any other type passes.</summary>
    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("min_time_between_interstitials")]
    public float MinTimeBetweenInterstitials { get; set; }

    /// <summary>Seconds added for each interstitial of this run.</summary>
    [JsonProperty("min_time_adjustment")]
    public float MinTimeAdjustment { get; set; }

    [JsonProperty("min_time_multiplier")]
    public float MinTimeMultiplier { get; set; } = 1;

    [JsonProperty("min_time_min_value")]
    public float MinTimeMinValue { get; set; }

    [JsonProperty("min_time_max_value")]
    public float MinTimeMaxValue { get; set; }

    /// <summary>The placements whose ads start the timer; also "any", "any_int" or "any_rv".</summary>
    [JsonProperty("min_time_placements")]
    public List<string?>? MinTimePlacements { get; set; }

    [JsonProperty("key")]
    public string? Key { get; set; }

    [JsonProperty("min_count_between_interstitials")]
    public int MinCountBetweenInterstitials { get; set; }

    [JsonProperty("timer_counts_in_background")]
    public bool TimerCountsInBackground { get; set; }

    [JsonProperty("reset_timer_after_rewarded_video")]
    public bool ResetTimerAfterRewardedVideo { get; set; }

    [JsonProperty("reset_timer_after_interstitial")]
    public bool ResetTimerAfterInterstitial { get; set; } = true;

    /// <summary>
    /// The wait by the network of the last ad. When it is given, the multiplier, the adjustment and the bounds do not apply.
    /// </summary>
    [JsonProperty("min_time_between_interstitials_per_network")]
    public Dictionary<string, float>? MinTimeBetweenInterstitialsPerNetwork { get; set; }
}
