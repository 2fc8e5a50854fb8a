using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Seconds that a slot waits after all its units failed: at first, more each time, and at most.</summary>
public sealed class RefreshSettings
{
    [JsonProperty("period")]
    public float Period { get; set; } = 20;

    [JsonProperty("period_increment_value")]
    public float PeriodIncrementValue { get; set; }

    [JsonProperty("period_max_value")]
    public float PeriodMaxValue { get; set; } = 20;
}
