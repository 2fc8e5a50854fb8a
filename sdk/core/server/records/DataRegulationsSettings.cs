using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>The privacy laws that the server says apply to the player.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class DataRegulationsSettings
{
    [JsonProperty("gdpr")]
    public bool GDPR { get; set; }
}
