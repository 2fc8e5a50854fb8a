using KestRune.Network;
using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>The base of every request after the init call. The game server's client fills it in.</summary>
[JsonObject(MemberSerialization.OptIn)]
public class GameServerRequest : RequestMessage
{
    [JsonProperty("token")]
    public string? Token { get; set; }

    [JsonProperty("custom_attributes")]
    public Dictionary<string, string>? CustomAttributes { get; set; }
}
