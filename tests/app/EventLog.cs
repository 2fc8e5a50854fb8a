using KestRune;
using KestRune.Analytics;

namespace Tests.App;

/// <summary>Hears what the game reports of itself.</summary>
sealed class EventLog : IAnalyticsTracker
{
    public EventLog() => SDKCore.Analytics.AddTracker(this);

    /// <summary>Each event as one line, without the values that were not given.</summary>
    public List<string> Lines { get; } = [];

    /// <summary>The kind of the last change of chips.</summary>
    public string? LastTransaction { get; set; }

    public void LogEvent(Event e, DateTime? customTimestamp)
    {
        if (e.Name == "Currency_Transaction") LastTransaction = (string?)e.Payload!["subtype"];
        string?[] words = [e.Name, e.GameType, e.ScreenName, e.ArgumentType, e.ArgumentValue];
        var values = e.Payload?.Where(entry => entry.Value != null).Select(entry => $"{entry.Key}={entry.Value}") ?? [];
        Lines.Add(string.Join(' ', words.Where(word => word != null).Concat(values)));
    }
}
