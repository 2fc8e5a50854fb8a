using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>The chat channel that the server names for testers' reports.</summary>
[JsonObject(MemberSerialization.OptIn)]
public struct SlackSettings
{
    [JsonProperty("token")]
    public string? Token { get; set; }

    [JsonProperty("channel")]
    public string? Channel { get; set; }
}
