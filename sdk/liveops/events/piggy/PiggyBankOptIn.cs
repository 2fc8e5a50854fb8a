using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Whether the player must agree to a piggy bank, and has.</summary>
public sealed class PiggyBankOptIn
{
    [JsonProperty("required")]
    public bool Required { get; set; }

    [JsonProperty("opted_in")]
    public bool OptedIn { get; set; }
}
