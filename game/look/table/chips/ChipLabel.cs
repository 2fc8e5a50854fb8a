using System.Globalization;

namespace Blackjack.Look;

/// <summary>The short form of a value that fits on a chip: 250, 2.5K, 10M.</summary>
public static class ChipLabel
{
    static readonly (long From, double Unit, string Sign)[] Units =
    [
        (1_000_000_000_000, 1e12, "T"),
        (1_000_000_000, 1e9, "B"),
        (1_000_000, 1e6, "M"),
        (1_000, 1e3, "K"),
    ];

    public static string For(long value)
    {
        foreach (var (from, unit, sign) in Units)
        {
            if (value >= from) return Math.Round(value / unit, 1, MidpointRounding.ToEven).ToString(CultureInfo.InvariantCulture) + sign;
        }

        return value.ToString(CultureInfo.InvariantCulture);
    }
}
