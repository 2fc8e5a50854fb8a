using Engine;
using KestRune.Analytics;

namespace Kestrune.Analytics;

/// <summary>What both pipelines keep in common, in the stored settings.</summary>
public sealed class PlatformAnalyticsData : IAnalyticsData
{
    const string GameRoundIdKey = "KRN_Analytics_GameRoundId";
    const string EventCounterKey = "KRN_Analytics_EventCounter";

    // An event is in its queue at once, the settings follow later: after a kill in between, its id would be given out again.
    static readonly PerGame<NoteFile> lastId = new(() => new NoteFile("krn_analytics_last_event_id", count: 1));

    public string GameRoundId
    {
        get => RunningGame.Current.Settings.GetText(GameRoundIdKey);
        set => RunningGame.Current.Settings.SetText(GameRoundIdKey, value);
    }

    public int EventCounter
    {
        get => Math.Max(RunningGame.Current.Settings.GetInt(EventCounterKey), (int)lastId.Value[0]);
        set
        {
            lastId.Value[0] = value;
            RunningGame.Current.Settings.SetInt(EventCounterKey, value);
        }
    }
}
