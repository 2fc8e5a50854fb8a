namespace Kestrune.Analytics;

/// <summary>One event that the debugger sink has seen.</summary>
/// <param name="Timestamp">In the player's time zone.</param>
/// <param name="Data">The whole event as indented JSON.</param>
public sealed record AnalyticsEventDebuggerData(string Name, DateTime Timestamp, string Data, string StackTrace);
