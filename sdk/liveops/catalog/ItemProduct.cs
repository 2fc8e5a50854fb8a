using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What an item contains, and how to show it.</summary>
public sealed class ItemProduct
{
    [JsonProperty("image_url")]
    public string? ImageUrl { get; set; }

    [JsonProperty("display_name_key")]
    public string? DisplayNameKey { get; set; }

    [JsonProperty("content")]
    public CachedItemContent[]? ItemContent { get; set; }
}
