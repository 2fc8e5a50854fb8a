namespace Kestrune.Analytics;

/// <summary>Something worth counting that happened in the game.</summary>
public sealed class AnalyticsEvent
{
    public required string Name { get; set; }

    /// <summary>They decide who hears of the event.</summary>
    public required List<string> Categories { get; set; }

    /// <summary>Where it happened: the screen, the kind of game.</summary>
    public Dictionary<string, object?> Data { get; } = [];

    /// <summary>What is worth knowing about it.</summary>
    public Dictionary<string, object?>? Payload { get; set; }
}
