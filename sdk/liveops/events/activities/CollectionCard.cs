using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One place in an album, and how often the player has its card.</summary>
public sealed class CollectionCard
{
    [JsonProperty("asset_key")]
    public string? AssetKey { get; set; }

    [JsonProperty("rarity")]
    public uint Rarity { get; set; }

    [JsonProperty("quantity")]
    public uint Quantity { get; set; }

    /// <summary>How many of them have just come out of chests.</summary>
    [JsonProperty("new")]
    public uint New { get; set; }

    [JsonProperty("position")]
    public uint Position { get; set; }

    [JsonProperty("duplicate_conversion")]
    public CachedItemContent[]? DuplicateConversion { get; set; }

    [JsonProperty("rewards")]
    public CachedItemContent[]? Rewards { get; set; }
}
