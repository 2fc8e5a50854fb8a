/*
 * Turns each event into a numbered Stat and queues it, while a SendLoop hands batches back to
 * Send, which posts them through the proxy. Initialize loads what the queue file still holds and
 * has the loop send it. The loop shares the queue and gets its settings from the proxy.
 */
using KestRune.Analytics;
using Kestrune.Logging;

namespace Kestrune.Analytics;

/// <summary>Brings the module's events to the game server, through a queue that outlasts the game.</summary>
sealed class AnalyticsSinkCore
{
    const string AnalyticsBinaryQueuePath = "new_krn_analytics_binary_queue";

    readonly ILogger logger;
    readonly EventIdProvider eventIdProvider;
    readonly EventsLogRequest request = new();
    readonly EventQueue events;
    readonly SendLoop sendLoop;
    bool isInitialized;

    public AnalyticsSinkCore(ILogger logger, IAnalyticsProxy proxy)
    {
        this.logger = logger;
        Proxy = proxy;
        eventIdProvider = new EventIdProvider(proxy);
        events = new EventQueue(AnalyticsBinaryQueuePath, StatRecord.ModuleVersion, StatRecord.ReadOfModule, logger);
        // InitCallTask sits in a lambda, so the loop gets the task that is current when it asks,
        // not the one at construction.
        sendLoop = new SendLoop(events, () => proxy.InitCallTask, proxy.GetConfigData, Send, logger);
    }

    public IAnalyticsProxy Proxy { get; }

    public void Initialize()
    {
        // Several sinks share one core and each may call this, but the queue must be loaded once.
        if (isInitialized) return;
        isInitialized = true;
        if (events.Load(forceFlush: true)) logger.Info?.Log($"Loaded {events.Count} events to queue");
        sendLoop.SendLeftovers();
    }

    public void SendEvent(AnalyticsEvent e)
    {
        logger.Info?.Log(
            $"Event \"{e.Name}\" offline: {EventFacts.Offline}\nData: {EventFacts.Describe(e.Data)}\nPayload: {EventFacts.Describe(e.Payload)}");
        // Taking the id also stores the advanced counter, so each call uses up a number. An empty
        // payload becomes null, and a session number that is missing or not an int becomes 0.
        sendLoop.EnqueueStat(new Stat
        {
            Id = eventIdProvider.GetEventId(),
            Name = e.Name,
            GameType = e.DataText(DataKeys.GameType),
            ScreenName = e.DataText(DataKeys.ScreenName),
            ArgumentType = e.DataText(DataKeys.ArgumentType),
            ArgumentValue = e.DataText(DataKeys.ArgumentValue),
            Subgame = e.DataText(DataKeys.Subgame),
            Payload = e.Payload is { Count: > 0 } ? e.Payload : null,
            CreatedAt = e.DataText(DataKeys.CreatedAt) ?? EventFacts.TimeText(Proxy.GetDateTimeNowUtc()),
            AppVersion = EventFacts.AppVersion,
            Offline = EventFacts.Offline,
            SessionNumber = e.Data.GetValueOrDefault(DataKeys.SessionNumber) as int? ?? 0,
        });
    }

    /// <summary>
    /// The token is read when a batch goes out, so queued events travel with the current one.
    /// </summary>
    Task Send(List<Stat> batch) => Proxy.SendAnalyticsEventsAsync(request.BuildRequest(Proxy.Token, batch));
}
