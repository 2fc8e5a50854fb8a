namespace Kestrune.Analytics;

/// <summary>Something worth counting that happened in the game. The module changes it on its way, so each is sent only once.</summary>
public sealed class AnalyticsEvent
{
    public required string Name { get; set; }

    /// <summary>They decide which components get the event, and in which order.</summary>
    public required List<string> Categories { get; set; }

    /// <summary>The sinks that this one event will reach, by category. The module fills it in; a preprocessor may take some out.</summary>
    public Dictionary<string, List<IAnalyticsSink>> Sinks { get; set; } = [];

    /// <summary>Where it happened: the screen, the kind of game.</summary>
    public Dictionary<string, object?> Data { get; set; } = [];

    /// <summary>What is worth knowing about it.</summary>
    public Dictionary<string, object?>? Payload { get; set; }
}
