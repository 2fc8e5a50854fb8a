using Engine;
using Kestrune.Logging;

namespace KestRune.Analytics;

/// <summary>
/// Passes the events of the game and of the SDK's core through the processors to all trackers. Errors on the way are logged and never
/// thrown, so that a round which pays out cannot fail because of analytics.
/// </summary>
public class Analytics
{
    readonly List<IAnalyticsTracker> trackers = [];
    readonly List<IAnalyticsEventProcessor> processors = [];
    List<AnalyticsTracker>? trackersToInitalize;

    /// <summary>Raised after the session's own event was logged, like the other two.</summary>
    public event Action? SessionStarted;

    public event Action? SessionEnded;

    public event Action? SessionResumed;

    public string? GameType { get; set; }

    public string? Subgame { get; set; }

    public string? LastShownScreenName { get; set; } = ScreenNames.AppStart;

    public AnalyticsSessionHelper SessionHelper { get; } = new(TimeProvider.System);

    /// <summary>Names the trackers that <see cref="Init"/> starts in the place of the usual ones.</summary>
    public void SetTrackers(List<AnalyticsTracker> trackers) => trackersToInitalize = trackers;

    /// <summary>Adds a listener that needs no start, and hears every event from now on.</summary>
    public void AddTracker(IAnalyticsTracker tracker) => trackers.Add(tracker);

    public void AddEventProcessor(IAnalyticsEventProcessor eventProcessor) => processors.Add(eventProcessor);

    /// <summary>Events that are logged before are lost.</summary>
    public void Init()
    {
        AddEventProcessor(new GameRoundIdEventProcessor());
        foreach (var tracker in trackersToInitalize ??= SetupTrackerList()) Start(tracker);

        new AnalyticsSessionTracker(this).Listen();
        SessionHelper.SessionStarted += () => SessionStarted?.SafeInvoke();
        SessionHelper.SessionResumed += () => SessionResumed?.SafeInvoke();
        SessionHelper.SessionEnded += () => SessionEnded?.SafeInvoke();
        SessionHelper.Init();
        SessionHelper.CheckForSessionRestart(freshStart: true);
    }

    public void LogEvent(string eventName, Dictionary<string, object?>? payload = null, DateTime? customTimestamp = null) =>
        LogEvent(eventName, null, null, GameType, null, payload, customTimestamp);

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

    public void LogGameStart(GameStartType gameStartType, string? screenName, Dictionary<string, object?>? payload = null) =>
        LogEvent(AnalyticEvents.GameStart, "game_start_type", gameStartType.ToAnalyticsString(), GameType, screenName, payload);

    public void LogGameEnd(GameEndReason reason, string? screenName, Dictionary<string, object?>? payload = null) =>
        LogEvent(AnalyticEvents.GameEnded, "reason", reason.ToString().ToLowerInvariant(), GameType, screenName, payload);

    public void LogScreenShown(
        string? screenName, string? argumentType = null, string? argumentValue = null, Dictionary<string, object?>? payload = null) =>
        LogScreenShown(new Event
        {
            ScreenName = screenName,
            ArgumentType = argumentType,
            ArgumentValue = argumentValue,
            GameType = GameType,
            Subgame = Subgame,
            Payload = payload,
        });

    public void LogScreenShown(Event e)
    {
        LastShownScreenName = e.ScreenName;
        LogEvent(e with { Name = AnalyticEvents.ScreenShown });
    }

    /// <summary>Logs the event as it is given. Processors may write into its payload, so no two events share one.</summary>
    public void LogEvent(Event e, DateTime? customTimestamp = null)
    {
        try
        {
            foreach (var processor in processors) e = processor.ProcessEvent(e);
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            return;
        }

        foreach (var tracker in trackers)
        {
            try
            {
                tracker.LogEvent(e, customTimestamp);
            }
            catch (Exception error)
            {
                RunningGame.Current.Journal.Exception(error);
            }
        }
    }

    protected virtual List<AnalyticsTracker> SetupTrackerList() =>
        [new KestruneAnalyticsTracker(), new FirebaseAnalyticsTracker(), new AdjustAnalyticsTracker()];

    void Start(AnalyticsTracker tracker)
    {
        try
        {
            tracker.Init();
            trackers.Add(tracker);
        }
        catch (Exception error)
        {
            Log.Error($"[RORIDU][Analytics] Exception during {tracker.GetType().Name} initialization");
            RunningGame.Current.Journal.Exception(error);
        }
    }
}
