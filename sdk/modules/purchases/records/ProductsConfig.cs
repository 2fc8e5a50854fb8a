using System.Runtime.Serialization;
using Newtonsoft.Json;

namespace KestRune.IAP;

/// <summary>A list of the game server's products. One that cannot be read is left out.</summary>
public class ProductsConfig
{
    [JsonProperty("products", ItemConverterType = typeof(UnreadableAsAbsentConverter))]
    public List<Product> Products { get; set; } = [];

    [OnDeserialized]
    void OnDeserialized(StreamingContext context) => (Products ??= []).RemoveAll(product => product == null);
}
