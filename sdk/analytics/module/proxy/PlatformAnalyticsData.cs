using Engine;

namespace Kestrune.Analytics;

/// <summary>What both pipelines keep in common, in the stored settings.</summary>
public sealed class PlatformAnalyticsData : IAnalyticsData
{
    const string GameRoundIdKey = "KRN_Analytics_GameRoundId";
    const string EventCounterKey = "KRN_Analytics_EventCounter";

    public string GameRoundId
    {
        get => RunningGame.Current.Settings.GetText(GameRoundIdKey);
        set => RunningGame.Current.Settings.SetText(GameRoundIdKey, value);
    }

    public int EventCounter
    {
        get => RunningGame.Current.Settings.GetInt(EventCounterKey);
        set => RunningGame.Current.Settings.SetInt(EventCounterKey, value);
    }
}
