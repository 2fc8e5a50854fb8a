using Newtonsoft.Json;

namespace KestRune.GameServer;

[JsonObject(MemberSerialization.OptIn)]
public struct SlackSettings
{
    [JsonProperty("token")]
    public string? Token { get; set; }

    [JsonProperty("channel")]
    public string? Channel { get; set; }
}
