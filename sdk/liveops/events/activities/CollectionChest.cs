using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A kind of chest, and how rare its cards are at least.</summary>
public sealed class CollectionChest
{
    [JsonProperty("tier")]
    public uint Tier { get; set; }

    [JsonProperty("min_rarities")]
    public uint[]? MinRarities { get; set; }
}
