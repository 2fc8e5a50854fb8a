namespace Kestrune.Analytics;

/// <summary>All that the analytics module needs of the SDK's core.</summary>
public interface IAnalyticsProxy
{
    /// <summary>The advertising id was asked for again, so the player's permission may have changed.</summary>
    event Action? IdfaUpdated;

    /// <summary>True in the first run after an update.</summary>
    bool UpdatingUser { get; }

    /// <summary>The session token of the game server, or empty text.</summary>
    string Token { get; }

    Task InitCallTask { get; }

    bool IsIdfaAuthorized { get; }

    /// <summary>Fails unless the server has taken the whole batch.</summary>
    Task SendAnalyticsEventsAsync(string postContent);

    ISessionInfo? GetSessionInfo();

    IAnalyticsData GetAnalyticsData();

    /// <summary>Takes changed data back, for a proxy whose data do not store themselves.</summary>
    void SetAnalyticsData(IAnalyticsData data);

    IMemoryInfo GetMemoryInfo();

    DateTime GetDateTimeNowUtc();

    void SendAppsFlyerEvent(string eventName);

    void SendAdjustEvent(string eventName, Dictionary<string, string> payload);

    IAnalyticsConfigData GetConfigData();

    IFirebaseConfig? GetFirebaseConfig();

    void SetLastShownScreenName(string? lastShownScreenName)
    {
    }
}
