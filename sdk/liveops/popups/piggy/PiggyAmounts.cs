using System.Globalization;

namespace KestRune.LiveOps;

/// <summary>How the amounts of a piggy bank are written, in every language.</summary>
static class PiggyAmounts
{
    public static string Text(float amount) => amount.ToString("0.00", CultureInfo.InvariantCulture);
}
