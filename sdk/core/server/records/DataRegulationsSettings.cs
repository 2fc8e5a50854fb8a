using Newtonsoft.Json;

namespace KestRune.GameServer;

[JsonObject(MemberSerialization.OptIn)]
public sealed class DataRegulationsSettings
{
    [JsonProperty("gdpr")]
    public bool GDPR { get; set; }
}
