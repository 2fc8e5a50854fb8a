using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What an ad must earn, per thousand, to be worth the interruption.</summary>
public sealed class ImpressionRestrictions
{
    [JsonProperty("min_cpm_value")]
    public double MinCpmValue { get; set; }
}
