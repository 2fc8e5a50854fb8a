using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The model that chooses a unit's floor.</summary>
public sealed class CpmML
{
    [JsonProperty("only_data_collection")]
    public bool DataCollectionMode { get; set; }

    [JsonProperty("url")]
    public string? Url { get; set; }
}
