using Engine;

namespace KestRune.Analytics;

/// <summary>Hands the events of the game and of the SDK's core to all trackers.</summary>
public sealed class Analytics
{
    readonly List<IAnalyticsTracker> trackers = [];

    public string? GameType { get; set; }

    public string? Subgame { get; set; }

    public string? LastShownScreenName { get; private set; } = "App_Start";

    public AnalyticsSessionHelper SessionHelper { get; } = new();

    public void Init()
    {
    }

    public void AddTracker(IAnalyticsTracker tracker) => trackers.Add(tracker);

    public void LogEvent(string eventName, Dictionary<string, object?>? payload = null) => LogEvent(eventName, null, null, payload);

    public void LogEvent(string eventName, string? argumentType, string? argumentValue, Dictionary<string, object?>? payload = null) =>
        LogEvent(eventName, argumentType, argumentValue, GameType, null, payload);

    public void LogEvent(
        string eventName,
        string? argumentType,
        string? argumentValue,
        string? gameType,
        string? screenName,
        Dictionary<string, object?>? payload = null,
        DateTime? customTimestamp = null) =>
        LogEvent(
            new Event
            {
                Name = eventName,
                ArgumentType = argumentType,
                ArgumentValue = argumentValue,
                GameType = gameType,
                ScreenName = screenName,
                Subgame = Subgame,
                Payload = payload,
            },
            customTimestamp);

    public void LogGameStart(GameStartType type, string? screenName, Dictionary<string, object?>? payload = null) =>
        LogEvent("Game_Start", "game_start_type", NameOf(type), GameType, screenName, payload);

    public void LogGameEnd(GameEndReason reason, string? screenName, Dictionary<string, object?>? payload = null) =>
        LogEvent("Game_End", "reason", reason.ToString().ToLowerInvariant(), GameType, screenName, payload);

    public void LogScreenShown(
        string? screenName, string? argumentType = null, string? argumentValue = null, Dictionary<string, object?>? payload = null)
    {
        LastShownScreenName = screenName;
        LogEvent("Screen_Shown", argumentType, argumentValue, GameType, screenName, payload);
    }

    public void LogEvent(Event e, DateTime? customTimestamp = null)
    {
        foreach (var tracker in trackers)
        {
            try
            {
                tracker.LogEvent(e, customTimestamp);
            }
            catch (Exception error)
            {
                // Nobody who reports something, such as a round that pays out, may fail because it cannot be counted.
                RunningGame.Current.Journal.Exception(error);
            }
        }
    }

    static string NameOf(GameStartType type) => type == GameStartType.PlayOn ? "play_on" : type.ToString().ToLowerInvariant();
}
