using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Values that the server worked out, and the names of those that the game is to add.</summary>
public sealed class Signals
{
    [JsonProperty("server")]
    public Dictionary<string, object?>? Server { get; set; } = [];

    [JsonProperty("client")]
    public List<string?>? Client { get; set; } = [];
}
