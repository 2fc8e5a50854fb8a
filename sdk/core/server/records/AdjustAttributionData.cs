using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KestRune.GameServer;

[JsonObject(MemberSerialization.OptIn)]
public sealed class AdjustAttributionData
{
    [JsonProperty("media_source")]
    public string? MediaSource { get; set; }

    [JsonProperty("campaign")]
    public string? Campaign { get; set; }

    [JsonProperty("raw")]
    public Dictionary<string, JToken?>? Raw { get; set; }
}
