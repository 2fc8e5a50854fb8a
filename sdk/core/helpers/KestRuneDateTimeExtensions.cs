using System.Globalization;

namespace Kestrune.Platform.Extra;

public static class KestRuneDateTimeExtensions
{
    /// <summary>A number for each month, so that two of them can be told apart or counted between.</summary>
    public static int TotalMonth(this DateTime date) => (date.Year * 12) + date.Month;

    public static DateTime FirstDayOfMonth(this DateTime date) => new(date.Year, date.Month, 1);

    public static string ToISODateString(this DateTime date) => date.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
