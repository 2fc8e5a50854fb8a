using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>Why the game server refused a request.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class GameServerErrorResponse
{
    /// <summary>One of <see cref="ErrorCodes"/>, or another.</summary>
    [JsonProperty("code")]
    public long ErrorCode { get; set; }

    [JsonProperty("message")]
    public string? Message { get; set; }
}
