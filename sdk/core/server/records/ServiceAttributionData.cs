using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KestRune.GameServer;

/// <summary>Which advertisement brought the player, as one attribution service sees it.</summary>
[JsonObject(MemberSerialization.OptIn)]
public abstract class ServiceAttributionData
{
    [JsonProperty("media_source")]
    public string? MediaSource { get; set; }

    [JsonProperty("campaign")]
    public string? Campaign { get; set; }

    [JsonProperty("raw")]
    public Dictionary<string, JToken?>? Raw { get; set; }
}
