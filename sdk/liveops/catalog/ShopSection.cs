using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The items for one place in the game.</summary>
public sealed class ShopSection
{
    [JsonProperty("items", ItemConverterType = typeof(UnreadableAsAbsentConverter))]
    public List<ShopItem> Items { get; set; } = [];

    [OnDeserialized]
    void OnDeserialized(StreamingContext context) => (Items ??= []).RemoveAll(item => item == null);
}
