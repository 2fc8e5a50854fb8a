using Newtonsoft.Json;

namespace KestRune.Analytics;

/// <summary>What the game server has decided about Firebase.</summary>
public sealed class FirebaseGameServerConfig
{
    public const string Section = "firebase_config";

    [JsonProperty("event_allowlist")]
    public List<string>? EventAllowlist { get; set; }
}
