using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The catalogue: what the server offers this player, in named sections. What cannot be read is left out of it.</summary>
[Documentation(DocumentationSection.Shop)]
[JsonObject(MemberSerialization.OptIn)]
public sealed class Shop
{
    [JsonProperty("id")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public int Id { get; set; }

    /// <summary>The server's name for the configuration behind this catalogue.</summary>
    [JsonProperty("config_ref")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public string? ConfigRef { get; set; }

    [JsonProperty("preset")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public CatalogPreset? Preset { get; set; }

    [JsonProperty("sections", NullValueHandling = NullValueHandling.Ignore)]
    public Dictionary<string, ShopSection> Sections { get; set; } = [];

    /// <summary>All that the store must know to sell this catalogue.</summary>
    public string[] StoreProductIds { get; private set; } = [];

    /// <summary>The items of a section; empty when there is no such section.</summary>
    public IReadOnlyList<ShopItem> ItemsOf(string section) => Sections.GetValueOrDefault(section)?.Items ?? [];

    /// <summary>For the log, so without the items and their tokens.</summary>
    public override string ToString() => $"{Id} \"{ConfigRef}\" ({string.Join(", ", Sections.Keys)})";

    [OnDeserialized]
    void OnDeserialized(StreamingContext context)
    {
        Sections = Sections.Where(static section => section.Value != null).ToDictionary();
        StoreProductIds = ShopItem.StoreProductIdsOf(Sections.Values.SelectMany(section => section.Items));
    }
}
