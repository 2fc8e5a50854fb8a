using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>Whether the server allows debug mode for this player.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class DebugSettings
{
    [JsonProperty("enabled")]
    public bool Enabled { get; set; }

    [JsonProperty("slack_config")]
    public SlackSettings? SlackConfig { get; set; }
}
