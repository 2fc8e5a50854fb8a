using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Badges by name, which servers send and no ad uses.</summary>
public sealed class BadgesConfig
{
    [JsonProperty("badges")]
    public Dictionary<string, Badge?>? Badges { get; set; }
}
