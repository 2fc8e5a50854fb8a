using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An amount of one kind of thing.</summary>
public class ItemContent
{
    /// <summary>The item type of a chest.</summary>
    public const string GachaChestType = "gacha_box";

    [JsonProperty("uuid")]
    public string? Uuid { get; set; }

    [JsonProperty("item_type")]
    public string? ItemType { get; set; }

    [JsonProperty("quantity")]
    public int Quantity { get; set; }

    /// <summary>A JSON object for the game alone, as text.</summary>
    [JsonProperty("payload")]
    [JsonConverter(typeof(ToStringConverter))]
    public string? Payload { get; set; }
}
