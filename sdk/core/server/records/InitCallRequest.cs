using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>The init call of a game that the server knows.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class InitCallRequest : BaseInitCallRequest
{
    [JsonProperty("token")]
    public string? Token { get; set; }
}
