/*
 * Turns what the session helper raises into analytics events. Once Listen has subscribed the
 * handlers, they read the number, times and breaks straight from the helper, so they depend on
 * when it raises each event. After too long a break LogEnd comes first, still with the old
 * figures, and LogStart follows with the number already raised by one.
 */
using System.Collections.Immutable;
using System.Globalization;
using Kestrune.Analytics;

namespace KestRune.Analytics;

/// <summary>Logs the start, each resumption and the end of every session.</summary>
public sealed class AnalyticsSessionTracker(Analytics analytics)
{
    /// <summary>The sessions that have an event of their own.</summary>
    static readonly ImmutableArray<int> SessionStartReportIndexes = [1, 2, 3, 4];

    readonly AnalyticsSessionHelper session = analytics.SessionHelper;

    static int Number => AnalyticsSessionHelper.SessionNumber;

    string State => session.IsFreshStart ? "fresh" : "background";

    /// <summary>
    /// Has to run before the helper's first check, or that session's start goes unlogged. A second
    /// call would log everything twice.
    /// </summary>
    public void Listen()
    {
        session.SessionStarted += LogStart;
        session.SessionResumed += LogResume;
        session.SessionEnded += LogEnd;
    }

    void LogStart()
    {
        var memory = MemoryPlugin.GetMemoryInfo();
        Log(AnalyticEvents.SessionStart, new()
        {
            ["state"] = State,
            ["count"] = Number,
            [MemoryInfoDecorator.TotalMemoryAnalyticsKey] = memory.TotalMemoryMb,
            [MemoryInfoDecorator.AvailableMemoryAnalyticsKey] = memory.AvailableMemoryMb,
            [MemoryInfoDecorator.IsLowMemoryAnalyticsKey] = memory.IsLowMemory,
        });
        // Session 4 still gets its own event, SessionStart_4, and session 5 does not.
        if (SessionStartReportIndexes.Contains(Number)) analytics.LogEvent($"SessionStart_{Number}");
    }

    void LogResume() => Log(AnalyticEvents.SessionResume, new() { ["state"] = State, ["break_length"] = session.SessionLastBreakLength });

    // The end is noticed only when the player is back, but the event is dated to when it happened.
    void LogEnd()
    {
        // With 600 seconds from start to end and 120 of them in breaks, "time" is 600000, in
        // milliseconds with breaks, and "session_length" is 480, in seconds without them.
        var length = session.SessionEndTime - session.SessionStartTime;
        var payload = new Dictionary<string, object?>
        {
            ["count"] = Number,
            ["time"] = length.TotalMilliseconds,
            ["session_length"] = length.TotalSeconds - session.SessionTotalBreakLength,
        };
        Log(AnalyticEvents.SessionEnd, payload, session.SessionEndTime);
    }

    void Log(string name, Dictionary<string, object?> payload, DateTime? time = null) =>
        analytics.LogEvent(name, "count", Number.ToString(CultureInfo.InvariantCulture), null, analytics.LastShownScreenName, payload, time);
}
