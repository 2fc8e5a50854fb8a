using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>Where a configuration section can be downloaded.</summary>
[JsonObject(MemberSerialization.OptIn)]
[StandsForItself]
public sealed class Config
{
    [JsonProperty("url")]
    public string? Url { get; set; }
}
