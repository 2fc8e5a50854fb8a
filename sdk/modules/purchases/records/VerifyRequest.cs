using KestRune.GameServer;
using Newtonsoft.Json;

namespace KestRune.IAP;

/// <summary>Asks the game server what a paid purchase brings. Asking twice brings nothing more.</summary>
public sealed class VerifyRequest : GameServerRequest
{
    [JsonProperty("store_product_id")]
    public string? StoreProductId { get; set; }

    [JsonProperty("transaction_id")]
    public string? TransactionId { get; set; }
}
