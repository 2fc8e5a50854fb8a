namespace KestRune.LiveOps;

/// <summary>Live events, and the chests that are won in them.</summary>
public sealed partial class LiveOps
{
    readonly OpenChestResponseDistributor openChestDistributor = new();
    EventsCurrentRequestHandler eventsCurrentRequestHandler = null!;
    OpenChestsRequestHandler openChestRequestHandler = null!;
    EventsXDataLoader eventsXDataLoader = null!;

    /// <summary>The server's events; while it cannot be reached, those of its last answer.</summary>
    public Task<EventsCurrentResponse?> LoadEvents() => eventsXDataLoader.LoadDataAsync();

    /// <summary>The events as they are with these chests opened; null when the call failed and was not to be repeated.</summary>
    public Task<EventsCurrentResponse?> OpenChestAsync(IReadOnlyList<ChestRequestModel> chestRequestModels, bool repeatUntilSuccess)
    {
        IDataLoader<EventsCurrentResponse> loader = new OpenChestsEventsDataLoader(chestRequestModels, ServiceLocator);
        if (repeatUntilSuccess) loader = new RepeatUntilNotNullDataLoader<EventsCurrentResponse>(loader, logger);
        return loader.LoadDataAsync();
    }

    void CreateEventsLoaders()
    {
        var head = new EventsXLoaderRequestTokenProgress(InitToken, eventsCache, serverAccessMonitor, logger);
        head.SetNext(new EventsXCacheUpdatingLoader(serverAccessMonitor, eventsCurrentRequestHandler, logger))
            .SetNext(new EventsXLoader(eventsCurrentRequestHandler, new EventsCurrentReceivedMediator(eventsCurrentRequestHandler)));
        eventsXDataLoader = new EventsXDataLoader(head);

        var chestsMediator = new EventsCurrentReceivedMediator(openChestDistributor);
        new EventsLoadingInitialisation(openChestRequestHandler, chestsMediator).Initialise(ServiceLocator);
    }
}
