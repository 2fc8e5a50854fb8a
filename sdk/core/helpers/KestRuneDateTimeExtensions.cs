using System.Globalization;

namespace Kestrune.Platform.Extra;

/// <summary>Works with months, and writes dates as text.</summary>
public static class KestRuneDateTimeExtensions
{
    /// <summary>Numbers the months consecutively, so that they can be compared and subtracted.</summary>
    public static int TotalMonth(this DateTime date) => (date.Year * 12) + date.Month;

    public static DateTime FirstDayOfMonth(this DateTime date) => new(date.Year, date.Month, 1);

    public static string ToISODateString(this DateTime date) => date.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
