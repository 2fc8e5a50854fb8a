using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What the first ads of a player must earn; it falls with every check.</summary>
public sealed class NewcomersCpmRestriction
{
    [JsonProperty("initial_floor")]
    public float InitialFloor { get; set; }

    [JsonProperty("static_decrease")]
    public float StaticDecrease { get; set; }

    [JsonProperty("multiplier_decrease")]
    public float MultiplierDecrease { get; set; } = 1;

    [JsonProperty("applies_for_first_n_ad_checks")]
    public int AppliesForFirstNAdChecks { get; set; }
}
