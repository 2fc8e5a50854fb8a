/*
 * Logs allowed events to Firebase and holds back those that come before it is available.
 * Initialize waits for the initializer and then flushes the buffer; SendEvent flushes it too
 * before logging directly. Both ways end in LogIfAllowed, which applies the allowlist.
 */
using Engine;
using KestRune.Analytics;
using Kestrune.Logging;
using Platform;

namespace Kestrune.Analytics;

/// <summary>Gives Firebase the allowed events with their payload. They wait until it is known to be usable.</summary>
public sealed class FirebaseAnalyticsSink(ILogger logger, IAnalyticsProxy proxy) : IAnalyticsSink
{
    /// <summary>
    /// One flag per game, not per sink: only the first sink to initialize subscribes and waits for
    /// Firebase.
    /// </summary>
    static readonly PerGame<bool> isInitialized = new(false);

    readonly FirebaseEventBuffer bufferedEvents = new(logger);

    [Obsolete("This constructor is deprecated. Use new FirebaseAnalyticsSink(logger, proxy) instead.")]
    public FirebaseAnalyticsSink(IAnalyticsProxy proxy)
        : this(LoggerFactory.Default.GetAnalyticsLogger<FirebaseAnalyticsSink>(), proxy)
    {
    }

    public static bool IsFirebaseAvailable => FirebaseInitializer.IsFirebaseAvailable;

    public void Initialize()
    {
        if (isInitialized.Value) return;
        isInitialized.Value = true;
        proxy.IdfaUpdated += OnAnalyticsIdfaUpdated;
        FlushWhenAvailable().Forget();
    }

    public void SendEvent(AnalyticsEvent analyticsEvent)
    {
        if (!IsFirebaseAvailable)
        {
            // Buffered without an allowlist check, which happens at the flush.
            bufferedEvents.BufferEvent(analyticsEvent.Name, analyticsEvent.Payload);
            return;
        }

        // No event overtakes those that wait, whenever the answer came.
        bufferedEvents.Flush(LogIfAllowed);
        LogIfAllowed(analyticsEvent.Name, analyticsEvent.Payload);
    }

    async Task FlushWhenAvailable()
    {
        // When Init gives false, nothing is flushed and the events stay in the buffer.
        if (await FirebaseInitializer.Init()) bufferedEvents.Flush(LogIfAllowed);
    }

    /// <summary>
    /// The config is fetched for each event, so a buffered one is judged by the list in force when
    /// it is flushed.
    /// </summary>
    void LogIfAllowed(string name, Dictionary<string, object?>? payload) =>
        FirebaseEvents.LogIfAllowed(name, FirebaseEvents.ParametersOf(payload), proxy.GetFirebaseConfig()?.EventAllowlist, logger);

    void OnAnalyticsIdfaUpdated()
    {
        // Goes straight to Firebase, past the buffer and the allowlist; if Firebase is not
        // available at this moment, the event is not kept for later.
        if (IsFirebaseAvailable && proxy.IsIdfaAuthorized) FirebaseAnalytics.LogEvent(AttributionEvents.TrackingAllowed);
    }
}
