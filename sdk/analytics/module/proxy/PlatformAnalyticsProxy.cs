/*
 * Answers the module's requests by passing them on to SDKCore, the platform plugins and the
 * running game. Most state stays with those; the proxy itself holds a few helper objects, made
 * with it, and an HTTP client that is made on first need. Events to the game server go through
 * that client, while AppsFlyer and Adjust events go to their own managers.
 */
using Engine;
using KestRune;
using KestRune.Analytics;
using KestRune.Network;
using Kestrune.Configs;

namespace Kestrune.Analytics;

/// <summary>Joins the analytics module to the SDK's core.</summary>
public sealed class PlatformAnalyticsProxy : IAnalyticsProxy
{
    readonly PlatformAnalyticsData analyticsData = new();
    readonly PlatformAnalyticsConfigData configData = new();
    readonly PlatformSessionInfo sessionInfo = new();
    readonly AppsFlyerManager appsFlyerManager = SDKCore.AppsFlyer;
    readonly InitSectionConfigProvider<PlatformFirebaseConfig> configLoader = new(FirebaseGameServerConfig.Section, "");
    EngineHttpClient? client;

    public event Action? IdfaUpdated
    {
        // Handlers are attached directly to IDFAHelper, so a subscriber stays registered there
        // until it removes the same handler.
        add => IDFAHelper.ForceRefreshed += value;
        remove => IDFAHelper.ForceRefreshed -= value;
    }

    public bool UpdatingUser => SDKCore.Stats.IsUpdated;

    public string Token => SDKCore.GameServer.Token();

    public Task InitCallTask => SDKCore.GameServer.InitCallTask;

    public bool IsIdfaAuthorized => IDFAPlugin.AuthorizationStatus == IDFAPlugin.Status.Authorized;

    /// <summary>Null while the game server's address is not known.</summary>
    public IHttpClient? Client =>
        client ??= SDKCore.GameServer.Config?.ServerUrl is { } address ? new EngineHttpClient { BaseUri = new Uri(address) } : null;

    public static Completion<bool> FirebaseInitTCS() => FirebaseAnalyticsTracker.CheckDependenciesTCS;

    /// <summary>
    /// Post gets a function instead of a client, because the client is null until the server's
    /// address is known. Once made, the client is kept, so a later change of address does not
    /// affect it.
    /// </summary>
    public Task SendAnalyticsEventsAsync(string postContent) => EventsLogRequest.Post(() => Client, postContent);

    public ISessionInfo GetSessionInfo() => sessionInfo;

    public IAnalyticsData GetAnalyticsData() => analyticsData;

    public void SetAnalyticsData(IAnalyticsData data)
    {
        // Nothing to do: each value was stored when it was set.
    }

    public IMemoryInfo GetMemoryInfo()
    {
        // One reading supplies all three values, so total and available memory belong to the same
        // moment.
        var memory = MemoryPlugin.GetMemoryInfo();
        return new PlatformMemoryInfo(memory.TotalMemory, memory.AvailableMemory, memory.IsLowMemory);
    }

    /// <summary>
    /// Time comes from the running game's clock, not straight from the system.
    /// </summary>
    public DateTime GetDateTimeNowUtc() => RunningGame.Current.Clock.UtcNow;

    public void SendAppsFlyerEvent(string eventName) => appsFlyerManager.SendEvent(eventName, []);

    public void SendAdjustEvent(string eventName, Dictionary<string, string> payload) => SDKCore.Adjust.SendEvent(eventName, payload);

    public IAnalyticsConfigData GetConfigData() => configData;

    public IFirebaseConfig? GetFirebaseConfig() => configLoader.Config;

    /// <summary>
    /// Replaces the interface's empty default, without which the name would be dropped silently.
    /// </summary>
    public void SetLastShownScreenName(string? lastShownScreenName) => SDKCore.Analytics.LastShownScreenName = lastShownScreenName;
}
