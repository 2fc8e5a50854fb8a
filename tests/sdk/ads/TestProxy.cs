/*
 * Gives the ads their surroundings: app data, remote configuration, sessions, pauses, advertising
 * id and analytics, all answered by one object. A test drives it with Publish, StartSession and
 * StayAway, which change the state first and then raise the events that the ads listen to. What
 * the ads send back gathers in Events, Revenues and CrashMetadata for the test to read. Time comes
 * from the clock of the running game, so a game must be running before session times are read or
 * StayAway is called.
 */
using Engine;
using Kestrune.Ads;
using Kestrune.Ads.Proxy;
using Kestrune.Analytics;
using Newtonsoft.Json;

namespace Tests.Sdk.Ads;

/// <summary>The world around the ads, without the SDK's core: a test says what happens in it, and sees what the ads report.</summary>
sealed class TestProxy : IProxy, IAppInfoProxy, IRemoteConfigProxy, IIDFAProxy, IAnalytics
{
    readonly List<IAnalyticsPostprocessor> postprocessors = [];
    /// <summary>
    /// Holds one handler: a later registration replaces the earlier one.
    /// </summary>
    AnalyticsEventHandler? listener;
    /// <summary>
    /// The JSON text null, so AdsConfig is null until something is published.
    /// </summary>
    string config = "null";

    public event Action? SessionStarted;

    public event Action<bool, float>? ApplicationPaused;

    public event Action? Updated;

    public List<AnalyticsEvent> Events { get; } = [];

    public List<(decimal Revenue, string Mediation, string Format)> Revenues { get; } = [];

    public Dictionary<string, string?> CrashMetadata { get; } = [];

    /// <summary>
    /// Stays open until a test completes it, which lets a test decide when, or whether, the server
    /// answers.
    /// </summary>
    public Completion Fetched { get; } = new();

    public IAppInfoProxy AppInfo => this;

    public IRemoteConfigProxy RemoteConfig => this;

    public IAnalytics Analytics => this;

    public IIDFAProxy IDFA => this;

    public IEventCounter EventCounter { get; } = new EventCounter(enabled: false);

    public bool FirstStartup { get; set; }

    public string AppId => "test";

    public string GameServerExternalId => "player";

    public float TotalPauseTime { get; private set; }

    public bool DebugMode { get; set; }

    public string AdvertisingId { get; init; } = IDFAHelper.ZeroIDFA;

    /// <summary>Without one no file can be had.</summary>
    public KestRune.IFileDownloader? Downloader { get; init; }

    public bool ProductionServerEnvironment => false;

    public int SessionCount { get; private set; }

    /// <summary>
    /// The same moment as the start of the session, so the player counts as one who has just
    /// installed the game.
    /// </summary>
    public DateTime InstallDate => SessionStartTime;

    public DateTime SessionStartTime => RunningGame.Current.Clock.StartedAt.UtcDateTime;

    public float SessionLength => LifetimeSessionLength(includeBackgroundTime: false);

    public Task FetchingTask => Fetched.Task;

    /// <summary>
    /// Parsed anew at each read, so readers do not share an object, and malformed JSON throws here
    /// and not in Publish.
    /// </summary>
    public AdsConfig? AdsConfig => JsonConvert.DeserializeObject<AdsConfig>(config);

    public KestRune.Analytics.GcProEventConfig? GcProEventConfig { get; set; }

    public void Publish(string json)
    {
        // Stored before the event, because listeners read AdsConfig while they handle it.
        config = json;
        Updated?.Invoke();
    }

    public void StartSession()
    {
        // Counted first, so that listeners of either event below see the number of the new
        // session.
        SessionCount++;
        LogGameEvent("Session_Start");
        SessionStarted?.Invoke();
    }

    public void StayAway(float seconds)
    {
        RunningGame.Current.Lifecycle.SetPaused(true);
        ApplicationPaused?.Invoke(true, 0);
        // Added before the game comes back, so that whatever runs on the return already finds this
        // absence in TotalPauseTime.
        TotalPauseTime += seconds;
        RunningGame.Current.Lifecycle.ComeBack(TimeSpan.FromSeconds(seconds));
        ApplicationPaused?.Invoke(false, seconds);
    }

    public void LogGameEvent(string name, string? argument = null, Dictionary<string, object?>? payload = null) =>
        listener?.Invoke(name, null, argument, payload);

    /// <summary>
    /// With 130 seconds since the start and 100 of them away, this gives 130 with background time
    /// and 30 without.
    /// </summary>
    public float LifetimeSessionLength(bool includeBackgroundTime) =>
        (float)RunningGame.Current.Clock.SinceStart.TotalSeconds - (includeBackgroundTime ? 0 : TotalPauseTime);

    public void SetCrashMetadata(string key, string? value) => CrashMetadata[key] = value;

    /// <summary>
    /// Keeps only what the tests compare; currency, network and ad unit are dropped.
    /// </summary>
    public void TrackAdRevenue(decimal revenue, string currencyCode, string mediation, string? networkName, string? adUnitId, string adType) =>
        Revenues.Add((revenue, mediation, adType));

    public Task<string?> DownloadFile(string url) => Downloader?.DownloadFile(url) ?? Task.FromResult<string?>(null);

    public void RegisterPlatformAnalyticsProcessor(AnalyticsEventHandler handler) => listener = handler;

    public void DisablePlatformGcPro()
    {
    }

    public Task<string> Get() => Task.FromResult(AdvertisingId);

    public string Status() => "Authorized";

    public Task RequestAuthorization() => Task.CompletedTask;

    public void Init()
    {
    }

    public void SendEvent(AnalyticsEvent analyticsEvent)
    {
        // Recorded before the postprocessors run, so an event that one of them sends through this
        // proxy comes after the one that caused it. They must not add postprocessors meanwhile, as
        // a changed list breaks the loop.
        Events.Add(analyticsEvent);
        foreach (var postprocessor in postprocessors) postprocessor.ProcessEvent(analyticsEvent, this);
    }

    /// <summary>
    /// The categories are ignored: each postprocessor gets all events.
    /// </summary>
    public void AddPostprocessors(List<IAnalyticsPostprocessor> added, params string[] eventCategories) => postprocessors.AddRange(added);

    /// <summary>
    /// Throws, as do the two below, so that a use of them is noticed and not silently lost.
    /// </summary>
    public void AddPreprocessors(List<IAnalyticsPreprocessor> added, params string[] eventCategories) => throw new NotSupportedException();

    public void AddDecorators(List<IAnalyticsDecorator> added, params string[] eventCategories) => throw new NotSupportedException();

    public void AddSinks(List<IAnalyticsSink> added, params string[] eventCategories) => throw new NotSupportedException();
}
