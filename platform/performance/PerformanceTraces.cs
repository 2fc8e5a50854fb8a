/*
 * Times named spans on the running game's clock. A trace waits in the open dictionary from
 * StartTrace to StopTrace, takes attributes and metrics only in between, and then moves to
 * Finished with its length.
 */
using Engine;

namespace Platform;

/// <summary>The system's performance service. It keeps the latest traces, and sends them nowhere.</summary>
public sealed class PerformanceTraces
{
    static readonly PerGame<PerformanceTraces> instance = new(() => new PerformanceTraces());

    readonly Dictionary<string, PerformanceTrace> open = [];

    public RecentCalls<PerformanceTrace> Finished { get; } = new();

    public bool Enabled { get; private set; }

    static TimeSpan Now => RunningGame.Current.Clock.SinceStart;

    public static PerformanceTraces GetInstance() => instance.Value;

    public void SetEnabled(bool enable)
    {
        Enabled = enable;
        // Spans under way are dropped, so stopping them later records nothing.
        if (!enable) open.Clear();
    }

    public void StartTrace(string name)
    {
        // A second start under an open name changes nothing: the first start time stands.
        if (Enabled) open.TryAdd(name, new(name, Now));
    }

    public void StopTrace(string name)
    {
        if (open.Remove(name, out var trace)) Finished.Add(trace with { Length = Now - trace.StartedAt });
    }

    public void SetAttribute(string name, string attribute, string value)
    {
        if (open.TryGetValue(name, out var trace)) trace.Attributes[attribute] = value;
    }

    public void SetMetric(string name, string metric, long value)
    {
        if (open.TryGetValue(name, out var trace)) trace.Metrics[metric] = value;
    }
}
