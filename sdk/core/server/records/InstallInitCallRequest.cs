using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>The init call of a game that has no session token.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class InstallInitCallRequest : BaseInitCallRequest
{
    [JsonProperty("app_id")]
    public string? AppId { get; set; }

    [JsonProperty("install_id")]
    public string? InstallId { get; set; }

    [JsonProperty("external_id")]
    public string? ExternalId { get; set; }

    [JsonProperty("installed_at")]
    public string? InstallDate { get; set; }
}
