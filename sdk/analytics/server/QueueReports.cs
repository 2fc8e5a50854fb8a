/*
 * Watches an EventQueue and describes its failures, slow saves and successful load as events in
 * that queue. The constructor subscribes, so it must run before the queue is loaded. Each report
 * is marked as a WarningEvent, which the queue keeps in memory and does not save, so a report
 * about a failed save cannot set off another save.
 */
using System.Globalization;
using Engine;

namespace KestRune.Analytics;

/// <summary>Reports the state of a queue's file to the server, by events in that same queue: at most one of each kind in a run.</summary>
sealed class QueueReports
{
    public const int QueueVersion = 8;

    static readonly TimeSpan LongestSave = TimeSpan.FromMilliseconds(100);

    readonly HashSet<string> reportOncePerSession = [];
    readonly EventQueue events;

    public QueueReports(EventQueue events)
    {
        this.events = events;
        events.LoadFailed += error => ReportFailure("Analytics_LoadQueue_Exception", error);
        events.SaveFailed += error => ReportFailure("Analytics_SaveQueue_Exception", error);
        events.Saved += ReportIfSlow;
    }

    string EventCount => events.Count.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// The count is taken before the report itself is queued. It takes a real id from the caller,
    /// whereas the other reports use 0.
    /// </summary>
    public void ReportLoaded(TimeSpan time, int id) => LogSaveQueueWarning("BinaryQueueLoaded", id, new()
    {
        ["time"] = time.TotalMilliseconds.ToString(CultureInfo.InvariantCulture),
        ["count"] = EventCount,
        ["debug_data"] = events.BinaryQueue?.InitialDebugData,
    });

    void ReportIfSlow(TimeSpan time)
    {
        // A save of exactly 100 ms is not reported yet.
        if (time <= LongestSave) return;
        LogSaveQueueWarning("Analytics_SaveQueue_TooMuchTime", id: 0, new()
        {
            ["ms"] = time.TotalMilliseconds.ToString(CultureInfo.CurrentCulture),
            ["event_count"] = EventCount,
        });
    }

    /// <summary>
    /// Runs while the queue still holds the file object that failed, so its debug data can be read.
    /// If opening the file threw, there is no such object and the fields stay empty.
    /// </summary>
    void ReportFailure(string name, Exception error) => LogSaveQueueWarning(name, id: 0, new()
    {
        ["exception"] = error.GetType().FullName,
        ["exception_message"] = error.Message,
        ["event_count"] = EventCount,
        ["stack_trace"] = error.StackTrace,
        ["debug_data"] = events.BinaryQueue?.GetDebugData() ?? "",
        ["debug_data_dequeue"] = events.BinaryQueue?.DequeueDebugData ?? "",
        ["debug_data_init"] = events.BinaryQueue?.InitialDebugData ?? "",
        ["bq_version"] = $"{QueueVersion}",
    });

    void LogSaveQueueWarning(string name, int id, Dictionary<string, object?> payload)
    {
        // Add returns false for a name that is already in the set, so later failures of the same
        // kind are left out even if their exception differs.
        if (!reportOncePerSession.Add(name)) return;
        events.Add(new Stat
        {
            Id = id,
            Name = name,
            Payload = payload,
            CreatedAt = EventFacts.TimeText(RunningGame.Current.Clock.UtcNow),
            AppVersion = EventFacts.AppVersion,
            WarningEvent = true,
        });
    }
}
