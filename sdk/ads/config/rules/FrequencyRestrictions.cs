using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Groups of rules, joined by "and" or "or".</summary>
public sealed class FrequencyRestrictions
{
    [JsonProperty("operator")]
    public string? Operator { get; set; }

    [JsonProperty("rules")]
    public List<Group?>? Groups { get; set; }
}
