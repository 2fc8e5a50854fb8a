namespace KestRune.LiveOps;

/// <summary>Keeps the events of the first answer, or notes that it had none.</summary>
public sealed class InitResponseEventsDistributor(IDataCache<EventsCurrentResponse> dataCache) : IResponseDistributor<InitResponseWithRequest>
{
    public void Distribute(InitResponseWithRequest response) =>
        dataCache.CacheData(response.InitResponse.EventModels is { } events ? new EventsCurrentResponse { Events = events } : null);
}
