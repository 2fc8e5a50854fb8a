using KestRune.Analytics;

namespace Kestrune.Analytics;

/// <summary>Gives the module's events the id of the round in which they happen.</summary>
public sealed class GameRoundIdDecorator(IAnalyticsProxy proxy) : IAnalyticsDecorator, IGameRound
{
    public string GameRoundId
    {
        get => proxy.GetAnalyticsData().GameRoundId;
        set
        {
            var data = proxy.GetAnalyticsData();
            data.GameRoundId = value;
            proxy.SetAnalyticsData(data);
        }
    }

    public void DecorateEvent(AnalyticsEvent analyticsEvent) => analyticsEvent.Payload = this.Stamp(analyticsEvent.Name, analyticsEvent.Payload);
}
