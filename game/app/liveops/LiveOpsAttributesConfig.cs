using Newtonsoft.Json;

namespace Blackjack;

/// <summary>The experiments that the player takes part in.</summary>
public sealed class LiveOpsAttributesConfig
{
    [JsonProperty("ab_variant_ids")]
    public int[]? AbVariantIds { get; set; }
}
