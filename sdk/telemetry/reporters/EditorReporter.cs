using System.Text.RegularExpressions;
using Kestrune.Logging;

namespace Kestrune.Telemetry.Editor;

/// <summary>For a game inside an editor: sends nothing, and points out what the performance service would refuse.</summary>
public sealed partial class EditorReporter : ITraceReporter, IEventReporter
{
    const int LongestName = 100;
    const int LongestAttributeName = 32;

    readonly HashSet<string> activeTraces = [];
    readonly ILogger logger;

    public EditorReporter(ILogger logger)
    {
        this.logger = logger;
        logger.Info?.Log("Editor Reporter initialized");
    }

    public bool Enabled { get; private set; }

    [GeneratedRegex("^[a-zA-Z0-9_]+$")]
    private static partial Regex AlphaNumeric();

    public void SetEnabled(bool enable)
    {
        logger.Info?.Log($"Editor Reporter SetEnabled({enable})");
        Enabled = enable;
    }

    public void StartTrace(string traceName)
    {
        if (Takes(traceName) && !activeTraces.Add(traceName)) logger.Warning?.Log($"Trace with name '{traceName}' is already active.");
    }

    public void StopTrace(string traceName)
    {
        if (Takes(traceName) && !activeTraces.Remove(traceName)) logger.Warning?.Log($"No active trace with name '{traceName}' to stop.");
    }

    public void SetAttribute(string traceName, string attributeName, string value)
    {
        if (!Takes(traceName)) return;
        if (!IsValidAttributeName(attributeName)) logger.Error?.Log($"Invalid attribute name '{attributeName}'.");
        else if (!IsValid(value, LongestName)) logger.Error?.Log($"Invalid attribute value '{value}'.");
        else if (!activeTraces.Contains(traceName)) logger.Warning?.Log($"Cannot set attribute. No active trace with name '{traceName}'.");
    }

    public void SetMetric(string traceName, string metricName, long value)
    {
        if (!Takes(traceName)) return;
        if (!IsValid(metricName, LongestName)) logger.Error?.Log($"Invalid metric name '{metricName}'.");
        else if (!activeTraces.Contains(traceName)) logger.Warning?.Log($"Cannot set metric. No active trace with name '{traceName}'.");
    }

    public void ReportEvent(Metric metric, string value)
    {
    }

    public void ReportEvent(Metric metric, float value)
    {
    }

    public void ReportEvent(Metric metric, MetricParameters parameters)
    {
    }

    bool Takes(string traceName) => Enabled && Holds(IsValid(traceName, LongestName), $"Invalid trace name: {traceName}");

    bool IsValidAttributeName(string name) =>
        IsValid(name, LongestAttributeName) & Holds(AlphaNumeric().IsMatch(name), "Name Must be alphanumeric or contain only '_'");

    // No short-circuit, so that every broken rule is logged.
    bool IsValid(string name, int longest) =>
        Holds(!name.StartsWith(' ') && !name.EndsWith(' '), "Name cannot start or end with spaces")
        & Holds(!name.StartsWith('_'), "Name cannot start with underscore")
        & Holds(name.Length <= longest, $"Name length cannot exceed {longest} characters");

    bool Holds(bool rule, string complaint)
    {
        if (!rule) logger.Error?.Log(complaint);
        return rule;
    }
}
