using System.Globalization;

namespace Kestrune.Analytics;

/// <summary>Reads the context of an event.</summary>
public static class AnalyticsEventExtensions
{
    public static IReadOnlyDictionary<string, object?> GetReadOnlyData(this AnalyticsEvent analyticsEvent) => analyticsEvent.Data;

    public static string? GetArgumentType(this AnalyticsEvent analyticsEvent) =>
        analyticsEvent.Data?.GetValueOrDefault(DataKeys.ArgumentType) as string;

    public static string? GetArgumentValue(this AnalyticsEvent analyticsEvent) =>
        analyticsEvent.Data?.GetValueOrDefault(DataKeys.ArgumentValue) as string;

    /// <summary>The value under that key as text, whatever its type; null when there is none.</summary>
    internal static string? DataText(this AnalyticsEvent analyticsEvent, string key) =>
        analyticsEvent.Data.GetValueOrDefault(key) is { } value ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;
}
