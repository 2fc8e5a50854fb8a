using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The items for one place in the game.</summary>
[StandsForItself]
public sealed class ShopSection
{
    [JsonProperty("items", NullValueHandling = NullValueHandling.Ignore)]
    public List<ShopItem> Items { get; set; } = [];
}
