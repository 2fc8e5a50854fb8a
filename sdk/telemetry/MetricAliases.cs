/*
 * Translates alias strings into Metric values through a fixed, case-sensitive table.
 * ParseToMetrics looks each alias up with TryGetMetric and skips unknown ones with a warning, so
 * one bad name does not stop the rest.
 */
using Kestrune.Telemetry.Helpers;

namespace Kestrune.Telemetry;

/// <summary>The names by which the remote configuration switches metrics on.</summary>
public static class MetricAliases
{
    /// <summary>
    /// FrameStabilityAverage and Battery differ from their enum names. Undefined, DownloadFrequency
    /// and InstallDownloadSize have no alias here.
    /// </summary>
    static readonly IReadOnlyDictionary<string, Metric> Aliases = new Dictionary<string, Metric>
    {
        ["FirstLoadTime"] = Metric.FirstLoadTime,
        ["SubsequentLoadTime"] = Metric.SubsequentLoadTime,
        ["FrameStability"] = Metric.FrameStability,
        ["FrameStabilityAverage"] = Metric.FrameAverage,
        ["RuntimeMemory"] = Metric.RuntimeMemory,
        ["ThermalState"] = Metric.ThermalState,
        ["Battery"] = Metric.BatteryConsumption,
        ["ResumeTime"] = Metric.ResumeTime,
        ["DataDownloadVolume"] = Metric.DataDownloadVolume,
        ["AppInstallSize"] = Metric.AppInstallSize,
        ["RuntimeMemorySnapshot"] = Metric.RuntimeMemorySnapshot,
        ["MemoryHighWatermark"] = Metric.MemoryHighWatermark,
        ["LowMemoryState"] = Metric.LowMemoryState,
        ["LMKsConfidence"] = Metric.LMKsConfidence,
    };

    /// <summary>
    /// A null alias is looked up as empty text, because a dictionary throws on a null key.
    /// </summary>
    public static bool TryGetMetric(string? alias, out Metric metric) => Aliases.TryGetValue(alias ?? "", out metric);

    public static Metric[] ParseToMetrics(string?[]? aliases)
    {
        var metrics = new List<Metric>();
        // A null list gives an empty array. Order and duplicates are kept, so "Battery" twice
        // yields BatteryConsumption twice.
        foreach (var alias in aliases ?? [])
        {
            if (TryGetMetric(alias, out var metric)) metrics.Add(metric);
            else LoggerHelper.LogWarning($"Mismatch detected: \"{alias}\" was not in the list of configured metrics");
        }

        return [.. metrics];
    }
}
