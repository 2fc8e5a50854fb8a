using Newtonsoft.Json;

namespace Kestrune.Deeplinks;

/// <summary>The addresses that are the game's own.</summary>
public sealed class DeeplinksConfig
{
    [JsonProperty("webLinks")]
    public List<string> WebLinks { get; private set; } = [];

    [JsonProperty("deepLinks")]
    public List<string> DeepLinks { get; private set; } = [];
}
