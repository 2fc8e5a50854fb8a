namespace KestRune.Analytics;

/// <summary>An analytics event as the trackers get it.</summary>
public record struct Event
{
    public string Name { get; set; }

    public string? GameType { get; set; }

    public string? ScreenName { get; set; }

    /// <summary>The name of the event's main argument, such as "reason".</summary>
    public string? ArgumentType { get; set; }

    public string? ArgumentValue { get; set; }

    public string? Subgame { get; set; }

    public Dictionary<string, object?>? Payload { get; set; }
}
