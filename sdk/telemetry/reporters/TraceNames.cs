namespace Kestrune.Telemetry;

/// <summary>The metrics that are also recorded as traces, and under which names.</summary>
public static class TraceNames
{
    public static readonly IReadOnlyDictionary<Metric, string> Names = new Dictionary<Metric, string>
    {
        [Metric.FirstLoadTime] = "[KRN] First Load Time",
        [Metric.SubsequentLoadTime] = "[KRN] 1+ Load Time",
        [Metric.ResumeTime] = "[KRN] Game Resume Time",
    };
}
