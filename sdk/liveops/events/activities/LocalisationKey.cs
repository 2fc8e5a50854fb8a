using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Names the text for one place.</summary>
public sealed class LocalisationKey
{
    [JsonProperty("key")]
    public string? Key { get; set; }

    [JsonProperty("value")]
    public string? Value { get; set; }
}
