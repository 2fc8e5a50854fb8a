namespace Platform;

/// <summary>A named span of time, with what was noted about it.</summary>
public sealed record PerformanceTrace(string Name, TimeSpan StartedAt)
{
    public TimeSpan Length { get; init; }

    public Dictionary<string, string> Attributes { get; } = [];

    public Dictionary<string, long> Metrics { get; } = [];
}
