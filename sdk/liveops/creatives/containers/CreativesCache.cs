using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The creatives that have arrived and were never shown.</summary>
public sealed class CreativesCache
{
    [JsonProperty("creatives", NullValueHandling = NullValueHandling.Ignore)]
    public List<CreativeModel> CreativeModels { get; } = [];
}
