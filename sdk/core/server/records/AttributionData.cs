using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>Which campaign brought the player, according to each attribution service.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class AttributionData
{
    [JsonProperty("appsflyer")]
    public AppsFlyerAttributionData? AppsFlyer { get; set; }

    [JsonProperty("adjust")]
    public AdjustAttributionData? Adjust { get; set; }
}
