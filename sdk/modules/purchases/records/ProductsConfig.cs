using Newtonsoft.Json;

namespace KestRune.IAP;

/// <summary>A list of the game server's products.</summary>
public class ProductsConfig
{
    [JsonProperty("products", NullValueHandling = NullValueHandling.Ignore)]
    public List<Product> Products { get; set; } = [];
}
