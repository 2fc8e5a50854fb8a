using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The player's piggy bank, if they have one.</summary>
public sealed class PiggyBankResponse
{
    [JsonProperty("piggy_bank")]
    public PiggyBankModel? PiggyBankModel { get; set; }
}
