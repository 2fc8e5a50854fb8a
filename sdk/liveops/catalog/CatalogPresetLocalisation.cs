using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The small print of a sale.</summary>
public sealed class CatalogPresetLocalisation
{
    [JsonProperty("disclaimer_text")]
    public string? DisclaimerText { get; set; }
}
