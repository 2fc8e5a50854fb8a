using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>The player's account at the game server.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class AccountModel
{
    [JsonProperty("public_id")]
    public string? PublicId { get; set; }
}
