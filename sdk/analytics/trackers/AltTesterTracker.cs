using Engine;

namespace KestRune.Analytics;

/// <summary>Keeps events as JSON for a program that tests the game from outside.</summary>
public sealed class AltTesterTracker : AnalyticsTracker
{
    static readonly PerGame<List<string>> loggedEvents = new(() => []);

    /// <summary>The events since the last call.</summary>
    public static List<string> GetLoggedEvents()
    {
        var events = loggedEvents.Value;
        loggedEvents.Value = [];
        return events;
    }

    protected override void LogEventImplementation(Event e, DateTime? customTimestamp) => loggedEvents.Value.Add(JSON.Serialize(e));
}
