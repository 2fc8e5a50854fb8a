using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>One floor of a waterfall.</summary>
public sealed class WaterfallLine
{
    /// <summary>"fixed" for a price, "multiplier" for a factor on the price of the parent slot's ad.</summary>
    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("value")]
    public float Value { get; set; }
}
