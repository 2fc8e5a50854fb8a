using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Floors that are tried from the highest down.</summary>
public sealed class CpmWaterfall
{
    [JsonProperty("lines")]
    public List<WaterfallLine?>? Lines { get; set; }
}
