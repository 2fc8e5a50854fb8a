using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>How the floor (the lowest accepted price) of a unit's next request is chosen.</summary>
public sealed class CpmFloorSettings
{
    [JsonProperty("waterfall")]
    public CpmWaterfall? Waterfall { get; set; }

    [JsonProperty("ml")]
    public CpmML? ML { get; set; }

    [JsonProperty("reset_on_parent_load")]
    public bool ResetOnParentLoad { get; set; }
}
