using Newtonsoft.Json;

namespace Backend;

/// <summary>The terms on which one player may buy one product once.</summary>
/// <param name="Number">Which purchase of this product by this player it is good for: 1 for the first.</param>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed record Intent(
    [property: JsonProperty("sub")] string InstallId,
    [property: JsonProperty("product_id")] long ProductId,
    [property: JsonProperty("store_product_id")] string StoreProductId,
    [property: JsonProperty("number")] int Number)
{
    [JsonProperty("config_ref")]
    public string? ConfigRef { get; init; }

    /// <summary>The percentage of a sale that gives more for the same money.</summary>
    [JsonProperty("percents")]
    public int? Percents { get; init; }

    [JsonProperty("items_rounding_type")]
    public string? Rounding { get; init; }
}
