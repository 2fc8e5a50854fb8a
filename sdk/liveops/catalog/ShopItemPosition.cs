using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An item's cell in the shop's grid.</summary>
public sealed class ShopItemPosition
{
    [JsonProperty("row")]
    public int Row { get; set; }

    [JsonProperty("column")]
    public int Column { get; set; }
}
