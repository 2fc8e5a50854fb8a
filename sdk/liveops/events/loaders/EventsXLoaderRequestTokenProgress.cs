namespace KestRune.LiveOps;

/// <summary>While the init call runs, takes the events that it brings; or those of the last visit when the server is away.</summary>
public sealed class EventsXLoaderRequestTokenProgress(
    RequestToken requestToken,
    IDataCache<EventsCurrentResponse> dataCache,
    IServerAccessMonitor serverAccessMonitor,
    ILiveOpsLogger logger) : BaseEventsXLoader
{
    public override async Task<EventsCurrentResponse?> LoadDataAsync()
    {
        if (requestToken.Free) return await base.LoadDataAsync();

        logger.Log("[KRNLiveOps][Events] Token is busy.");
        if (!await serverAccessMonitor.CheckPreviousServerAccessAsync())
        {
            logger.Log("[KRNLiveOps][Events] Server is not accessed.");
            if (dataCache.LoadData() is { } kept) return Cached(kept);
        }

        logger.Log("[KRNLiveOps][Events] Waiting for init request token.");
        await requestToken.Task;
        return Cached(dataCache.LoadData());
    }

    EventsCurrentResponse? Cached(EventsCurrentResponse? events)
    {
        logger.Log("[KRNLiveOps][Events] Return cached data.");
        return events;
    }
}
