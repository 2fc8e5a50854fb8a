using Newtonsoft.Json;

namespace Blackjack;

/// <summary>How a payout relates to its stake: 3/2 pays 37 on a stake of 25.</summary>
public readonly record struct Fraction(
    [property: JsonProperty("numerator")] int Numerator,
    [property: JsonProperty("denominator")] int Denominator)
{
    /// <summary>Rounded down to whole chips; a fraction without a denominator pays nothing.</summary>
    public long Of(long amount) => Denominator == 0 ? 0 : amount * Numerator / Denominator;
}
