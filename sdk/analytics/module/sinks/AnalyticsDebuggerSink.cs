using System.Diagnostics;
using Engine;
using KestRune;

namespace Kestrune.Analytics;

/// <summary>Keeps every event with the place in the code that sent it, for a developer who adds it to a category.</summary>
public class AnalyticsDebuggerSink : IAnalyticsSink
{
    static readonly PerGame<AnalyticsDebuggerSink> instance = new(() => new AnalyticsDebuggerSink());

    public event Action? SinkUpdated;

    public static AnalyticsDebuggerSink Instance => instance.Value;

    [Newtonsoft.Json.JsonIgnore]
    public List<AnalyticsEventDebuggerData> LoggedEvents { get; } = [];

    /// <summary>Takes the folder that all paths have in common out of them.</summary>
    public static string FormatStackTrace(string stackTrace) =>
        Path.GetDirectoryName(Path.TrimEndingDirectorySeparator(RunningGame.Current.Resources.Folder)) is { Length: > 0 } folder
            ? stackTrace.Replace(folder + '/', "", StringComparison.Ordinal).Replace(folder + '\\', "", StringComparison.Ordinal)
            : stackTrace;

    public virtual void Initialize()
    {
    }

    public virtual void SendEvent(AnalyticsEvent analyticsEvent)
    {
        var callers = FormatStackTrace(new StackTrace(skipFrames: 1, fNeedFileInfo: true).ToString());
        LoggedEvents.Add(new(analyticsEvent.Name, RunningGame.Current.Clock.LocalNow, JSON.Serialize(analyticsEvent, pretty: true), callers));
        SinkUpdated?.Invoke();
    }
}
