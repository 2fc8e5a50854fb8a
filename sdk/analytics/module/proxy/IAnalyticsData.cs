namespace Kestrune.Analytics;

/// <summary>What both pipelines keep in common, so that their events fit together.</summary>
public interface IAnalyticsData
{
    /// <summary>Empty between rounds.</summary>
    string GameRoundId { get; set; }

    /// <summary>The last id that an event was given.</summary>
    int EventCounter { get; set; }
}
