/*
 * Carries one product between the server's JSON and the purchase code. Type decides its treatment:
 * a purchase is looked up in the store by StoreId, an ad enters the catalogue without asking the
 * store, and anything else is left out. Serialization is opt-in, so IsAd and IsPurchase stay out
 * of the JSON.
 */
using KestRune.Rewards;
using Newtonsoft.Json;

namespace KestRune.IAP;

/// <summary>Something that the game server grants, for money or for watching a video.</summary>
[JsonObject(MemberSerialization.OptIn)]
[StandsForItself]
public sealed class Product
{
    public const string TypeAd = "ad";
    public const string TypePurchase = "paid";
    public const string LabelNone = "none";
    public const string LabelMostPopular = "most_popular";
    public const string LabelBestValue = "best_value";
    public const string LabelSpecialOffer = "special_offer";

    /// <summary>A whole number, as text.</summary>
    [JsonProperty("id")]
    public string? Id { get; set; }

    /// <summary>
    /// Compared with case: "Paid" would be neither ad nor purchase.
    /// </summary>
    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("name")]
    public string? Name { get; set; }

    [JsonProperty("label")]
    public string? Label { get; set; }

    [JsonProperty("position")]
    public int Position { get; set; }

    /// <summary>
    /// A purchase without one is skipped when ids are given to the store.
    /// </summary>
    [JsonProperty("store_id")]
    public string? StoreId { get; set; }

    [JsonProperty("image_url")]
    public string? ImageUrl { get; set; }

    [JsonProperty("rewards")]
    public List<Reward>? Rewards { get; set; }

    public bool IsAd => Type == TypeAd;

    public bool IsPurchase => Type == TypePurchase;
}
