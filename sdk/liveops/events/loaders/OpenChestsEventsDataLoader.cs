namespace KestRune.LiveOps;

/// <summary>Has these chests opened, and gives the events as they are afterwards.</summary>
public sealed class OpenChestsEventsDataLoader(IReadOnlyList<ChestRequestModel> chestRequestModels, IServiceLocator serviceLocator)
    : IDataLoader<EventsCurrentResponse>
{
    public const string EventLoaderResolveToken = "OpenChestsEventsDataLoader";

    public async Task<EventsCurrentResponse?> LoadDataAsync()
    {
        var aggregator = serviceLocator.GetService<IChestsRequestsAggregator>();
        foreach (var chest in chestRequestModels) aggregator.AddChestRequest(chest);
        return await serviceLocator.GetService<EventsLoaderResolver>().GetEventsLoader(EventLoaderResolveToken).LoadDataAsync();
    }
}
