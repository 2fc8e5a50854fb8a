using System.Globalization;
using KestRune.UI;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>Checks what a tester asks for, and says why when it cannot be done.</summary>
static class DebugInput
{
    /// <summary>The whole number in a text. Anything that is not one from least to most shows a toast and gives null.</summary>
    public static long? Number(string text, long least, long most)
    {
        var isNumber = long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number);
        if (isNumber && number >= least && number <= most) return number;
        Tooltip.Instance.Show(string.Create(CultureInfo.InvariantCulture, $"Enter a number from {least:N0} to {most:N0}"));
        return null;
    }

    public static int? Count(string text) => (int?)Number(text, 0, int.MaxValue);

    public static void Refuse(string reason)
    {
        Log.Error(reason);
        Tooltip.Instance.Show(reason);
    }
}
