using KestRune;
using Newtonsoft.Json;

namespace Blackjack;

/// <summary>A table at which the player bets chips.</summary>
[StandsForItself]
public sealed class RegularGameTableConfig : TableConfig
{
    public override string Type => TypeRegular;

    /// <summary>Place in the lobby.</summary>
    [JsonProperty("position")]
    public int Position { get; set; }

    [JsonProperty("min_denomination")]
    public long MinDenomination { get; set; }

    [JsonProperty("max_denomination")]
    public long MaxDenomination { get; set; }

    [JsonProperty("insurance_payout")]
    public Fraction InsurancePayout { get; set; }

    [JsonProperty("blackjack_payout")]
    public Fraction BlackjackPayout { get; set; }

    public override bool MakesSense => base.MakesSense && IsPayout(BlackjackPayout) && IsPayout(InsurancePayout);

    /// <summary>Set by the lobby while it shows how this table opens.</summary>
    [JsonIgnore]
    public bool Unlocking { get; set; }

    static bool IsPayout(Fraction payout) => payout.Of(100) is >= 0 and <= 10_000;
}
