/*
 * Checks each event, turns it into a Stat and hands it to a SendLoop, which puts it into the
 * EventQueue and posts batches to the game server. Events leave the queue only after Send has
 * succeeded, so a failed batch is tried again. Init must run before events are logged: until then
 * the queue has no file, and loading appends the stored events behind those already in memory.
 * QueueReports listens to the same queue and adds reports about its file.
 */
using Engine;
using Kestrune.Analytics;
using Kestrune.Logging;

namespace KestRune.Analytics;

/// <summary>Brings the core pipeline's events to the game server, through a queue that outlasts the game.</summary>
public class KestruneAnalyticsTracker : AnalyticsTracker
{
    public const string QueueFileName = "krn_analytics_binary_queue";

    const string QueueVersionKey = "KRNAnalytics_BinaryQueueVersion";

    readonly Kestrune.Logging.ILogger logger = LoggerFactory.Default.GetAnalyticsLogger();
    readonly PlatformAnalyticsData data = new();
    readonly EventsLogRequest request = new();
    readonly EventQueue events;
    readonly QueueReports reports;
    readonly SendLoop sendLoop;

    public KestruneAnalyticsTracker()
    {
        var config = new PlatformAnalyticsConfigData();
        events = new EventQueue(QueueFileName, StatRecord.CoreVersion, StatRecord.ReadOfCore, logger);
        // Must exist before Load is called, because its constructor subscribes to the failures
        // that Load raises.
        reports = new QueueReports(events);
        // The init task is looked up each time the loop waits for it, not now, so
        // SDKCore.GameServer need not be ready yet. The config is one instance for the whole run.
        sendLoop = new SendLoop(events, static () => SDKCore.GameServer.InitCallTask, () => config, Send, logger);
    }

    public bool QueueIsEmpty => events.IsEmpty;

    /// <summary>The id for the next event. The analytics module draws from the same sequence.</summary>
    public int IncrementEventCounter() => ++data.EventCounter;

    public override void Init()
    {
        // Loading comes first, since SendLeftovers looks at the queue just once and starts nothing
        // when it is empty. The load report on its own counts as empty.
        LoadQueue();
        sendLoop.SendLeftovers();
    }

    protected override void LogEventImplementation(Event e, DateTime? customTimestamp)
    {
        logger.Info?.Log(
            $"Event \"{e.Name}\" (\"{e.ArgumentType}\", \"{e.ArgumentValue}\", \"{e.ScreenName}\") offline: {EventFacts.Offline}\n"
            + $"[RORIDU][Analytics] payload: {EventFacts.Describe(e.Payload)}");
        // Checked before an id is drawn, so an event that is too long uses up no number. One that
        // the queue drops because it cannot become JSON does.
        if (!ValidateEvent(e)) return;
        sendLoop.EnqueueStat(new Stat
        {
            Id = IncrementEventCounter(),
            Name = e.Name,
            GameType = e.GameType,
            ScreenName = e.ScreenName,
            ArgumentType = e.ArgumentType,
            ArgumentValue = e.ArgumentValue,
            Subgame = e.Subgame,
            Payload = e.Payload,
            CreatedAt = EventFacts.TimeText(customTimestamp ?? RunningGame.Current.Clock.UtcNow),
            AppVersion = EventFacts.AppVersion,
            Offline = EventFacts.Offline,
            SessionNumber = SDKCore.Stats.SessionCount,
        });
    }

    /// <summary>Fails unless the server has taken the whole batch.</summary>
    protected virtual Task Send(List<Stat> batch) =>
        EventsLogRequest.Post(static () => SDKCore.GameServer.HttpClient, request.BuildRequest(SDKCore.GameServer.Token(), batch));

    void LoadQueue()
    {
        var forceFlush = SDKCore.RemoteConfig.GetBoolWithExplicitDefaultValue("analytics_binary_queue_force_flush", true);
        RunningGame.Current.Settings.SetInt(QueueVersionKey, QueueReports.QueueVersion);
        var timer = WorkTimer.Start();
        // On failure the queue has already raised LoadFailed, and QueueReports has reported it.
        // The run goes on with an empty queue, with or without a file.
        if (!events.Load(forceFlush)) return;
        reports.ReportLoaded(timer.Elapsed, IncrementEventCounter());
        logger.Verbose?.Log($"Loaded {events.Count} events to queue");
    }

    /// <summary>
    /// Stops at the first field that is too long, so only that one is logged. The payload's size is
    /// not checked.
    /// </summary>
    bool ValidateEvent(Event e) =>
        Fits(nameof(e.Name), e.Name, 255)
        && Fits(nameof(e.GameType), e.GameType, 32)
        && Fits(nameof(e.ScreenName), e.ScreenName, 32)
        && Fits(nameof(e.ArgumentType), e.ArgumentType, 32)
        && Fits(nameof(e.ArgumentValue), e.ArgumentValue, 255)
        && Fits(nameof(e.Subgame), e.Subgame, 24);

    /// <summary>
    /// Null fits, and so does a value of exactly the limit: 255 characters pass as a name, 256 do
    /// not. Nothing is shortened; the whole event is refused.
    /// </summary>
    bool Fits(string field, string? value, int longest)
    {
        if (value == null || value.Length <= longest) return true;
        logger.Error?.Log($"Event {field} \"{value}\" is exceeding {longest} characters limit. Event will not be logged");
        return false;
    }
}
