using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One thing on offer in the shop.</summary>
public class ShopItem
{
    [JsonProperty("product_id")]
    public string? ProductId { get; set; }
}
