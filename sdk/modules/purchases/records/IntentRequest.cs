using KestRune.GameServer;
using Newtonsoft.Json;

namespace KestRune.IAP;

/// <summary>Announces a purchase, or takes the announcement back.</summary>
public class IntentRequest : GameServerRequest
{
    [JsonProperty("product_id")]
    public long ProductId { get; set; }

    [JsonProperty("store_product_id")]
    public string? StoreProductId { get; set; }
}
