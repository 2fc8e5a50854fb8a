using Kestrune.Analytics;

namespace KestRune.Analytics;

/// <summary>Gives the core's events the id of the round in which they happen.</summary>
public sealed class GameRoundIdEventProcessor : IAnalyticsEventProcessor, IGameRound
{
    readonly PlatformAnalyticsData stored = new();

    public string GameRoundId
    {
        get => stored.GameRoundId;
        set => stored.GameRoundId = value;
    }

    public Event ProcessEvent(Event e) => e with { Payload = this.Stamp(e.Name, e.Payload) };
}
