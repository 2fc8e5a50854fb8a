namespace Kestrune.Analytics;

/// <summary>The figures of the current session.</summary>
public interface ISessionInfo
{
    int SessionNumber { get; }

    /// <summary>In UTC.</summary>
    DateTime SessionStartTime { get; }

    /// <summary>Breaks included.</summary>
    TimeSpan SessionLength { get; }

    TimeSpan SessionLastBreakLength { get; }

    TimeSpan SessionTotalBreakLength { get; }
}
