using Newtonsoft.Json;

namespace Kestrune.Deeplinks;

/// <summary>Says which addresses are the game's deep links.</summary>
public sealed class DeeplinksConfig
{
    [JsonProperty("webLinks")]
    public List<string> WebLinks { get; private set; } = [];

    [JsonProperty("deepLinks")]
    public List<string> DeepLinks { get; private set; } = [];
}
