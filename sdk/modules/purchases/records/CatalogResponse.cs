using Newtonsoft.Json;

namespace KestRune.IAP;

/// <summary>The products that are on offer together.</summary>
public sealed class CatalogResponse : ProductsConfig
{
    [JsonProperty("name")]
    public string? Name { get; set; }
}
