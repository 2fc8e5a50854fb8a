using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>How full a piggy bank is.</summary>
public sealed class PiggyBankContainerLayoutValue
{
    [JsonProperty("accumulated_amount")]
    public float AccumulatedAmount { get; set; }

    [JsonProperty("max_amount")]
    public float MaxAmount { get; set; }

    /// <summary>From here on it may be broken.</summary>
    [JsonProperty("min_break_amount")]
    public float MinAmount { get; set; }

    /// <summary>More than 1 when it runs over. One that can hold nothing counts as empty.</summary>
    internal float Share => MaxAmount > 0 ? AccumulatedAmount / MaxAmount : 0;
}
