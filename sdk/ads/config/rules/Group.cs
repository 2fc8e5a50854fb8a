using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Rules, joined by "and" or "or".</summary>
public sealed class Group
{
    [JsonProperty("operator")]
    public string? Operator { get; set; }

    [JsonProperty("rules")]
    public List<Rule?>? Rules { get; set; }
}
