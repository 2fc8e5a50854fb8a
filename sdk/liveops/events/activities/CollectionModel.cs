/*
 * Holds an album as the server sends it and picks out its new cards.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An album of cards that come out of chests.</summary>
[Documentation(DocumentationSection.EventsCollection)]
public sealed class CollectionModel
{
    [JsonProperty("id")]
    public uint Id { get; set; }

    [JsonProperty("rewards")]
    public CachedItemContent[]? Rewards { get; set; }

    [JsonProperty("chests")]
    public CollectionChest[]? Chests { get; set; }

    [JsonProperty("cards")]
    public CollectionCard[]? Cards { get; set; }

    /// <summary>
    /// An album without cards gives an empty array, so callers need no null check.
    /// </summary>
    public CollectionCard[] GetNewCards() => [.. Cards?.Where(card => card.New != 0) ?? []];
}
