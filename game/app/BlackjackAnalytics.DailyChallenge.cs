/*
 * Reports the start, each round's end and the win of a daily challenge to analytics. Each event
 * builds on the id and date from Challenge and adds its own entries; start and win also ask
 * WasPassed about the player's stored progress.
 */
using System.Globalization;
using Blackjack.DailyChallenges;
using KestRune.Analytics;

namespace Blackjack;

public sealed partial class BlackjackAnalytics
{
    public void LogDailyChallengeStart(DateTime date, int challengeId, DailyChallengeSource source) =>
        Analytics.LogEvent(new Event
        {
            Name = "Game_Start",
            GameType = "Daily_Challenge",
            ScreenName = GameScreen,
            ArgumentType = "game_start_type",
            ArgumentValue = WasPassed(date) ? "old" : "new",
            Subgame = Analytics.Subgame,
            Payload = new(Challenge(date, challengeId)) { ["player_balance"] = Balance, ["from_screen"] = NameOf(source) },
        });

    public void LogDailyChallengeRoundEnded(
        DateTime date, int challengeId, int roundId, bool won, Answer actionTaken, StrategyResult correctAction) =>
        Analytics.LogEvent(won ? "daily_challenge_round_won" : "daily_challenge_round_lost", new(Challenge(date, challengeId))
        {
            ["round_id"] = Text(roundId),
            ["action_taken"] = actionTaken.ToString(),
            ["correct_action"] = correctAction.ToAnswer()?.ToString() ?? "Unknown",
        });

    /// <summary>
    /// WasPassed looks at the progress as it is at this moment, so log the win before the day is
    /// marked as passed, or a first win would count as a repeated one.
    /// </summary>
    public void LogDailyChallengeWon(DateTime date, int challengeId) =>
        Analytics.LogEvent("daily_challenge_won", new(Challenge(date, challengeId)) { ["previously_completed"] = WasPassed(date).ToString() });

    /// <summary>
    /// Without any progress loaded, a day counts as not passed.
    /// </summary>
    static bool WasPassed(DateTime date) => GameHost.Current.DailyChallengesProgress?.IsDayPassed(date) ?? false;

    /// <summary>
    /// Makes a new dictionary for each event. The invariant culture keeps the date's form the same
    /// on devices of every language.
    /// </summary>
    static Dictionary<string, object?> Challenge(DateTime date, int id) =>
        new() { ["challenge_id"] = Text(id), ["challenge_date"] = date.ToString("s", CultureInfo.InvariantCulture) };

    /// <summary>
    /// These texts go into the reports and differ from the member names: Replay is sent as
    /// "challenge".
    /// </summary>
    static string NameOf(DailyChallengeSource source) => source switch
    {
        DailyChallengeSource.Calendar => "calendar",
        DailyChallengeSource.Replay => "challenge",
        DailyChallengeSource.Push => "push",
        DailyChallengeSource.GameScreen => "dc-button",
        _ => "undefined",
    };
}
