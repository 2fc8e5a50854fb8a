using Newtonsoft.Json;

namespace KestRune.GameServer;

[JsonObject(MemberSerialization.OptIn)]
public sealed class AccountModel
{
    [JsonProperty("public_id")]
    public string? PublicId { get; set; }
}
