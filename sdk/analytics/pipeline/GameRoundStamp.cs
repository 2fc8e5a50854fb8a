using Engine;

namespace KestRune.Analytics;

/// <summary>The rule of both pipelines: all events from a round's start to its end, these two included, carry one id.</summary>
static class GameRoundStamp
{
    // Uses its own random source, so that making a round's id changes none of its cards.
    static readonly PerGame<Chance> ids = new(() => new Chance(RunningGame.Current.Setup.Seed - SDKCore.Stats.AppStartCount));

    /// <returns>The payload; a new one when there was none to write into.</returns>
    public static Dictionary<string, object?>? Stamp(this IGameRound round, string eventName, Dictionary<string, object?>? payload)
    {
        if (eventName == AnalyticEvents.GameStart) round.GameRoundId = ids.Value.Guid().ToString();
        if (round.GameRoundId is { Length: > 0 } id) (payload ??= [])["game_round_id"] = id;
        if (eventName == AnalyticEvents.GameEnded) round.GameRoundId = "";
        return payload;
    }
}
