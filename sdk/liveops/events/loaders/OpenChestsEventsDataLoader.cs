using Engine;

namespace KestRune.LiveOps;

/// <summary>Has these chests opened, and gives the events as they are afterwards.</summary>
public sealed class OpenChestsEventsDataLoader(IReadOnlyList<ChestRequestModel> chestRequestModels, IServiceLocator serviceLocator)
    : IDataLoader<EventsCurrentResponse>
{
    public const string EventLoaderResolveToken = "OpenChestsEventsDataLoader";

    // A request takes all chests that are gathered. Without turns it would carry those of another call, which then succeeds with none.
    static readonly PerGame<Turns> turns = new(static () => new Turns());

    readonly ChestRequestModel[] chests = [.. chestRequestModels];

    public Task<EventsCurrentResponse?> LoadDataAsync() => turns.Value.Take(() =>
    {
        var aggregator = serviceLocator.GetService<IChestsRequestsAggregator>();
        foreach (var chest in chests) aggregator.AddChestRequest(chest);
        return serviceLocator.GetService<EventsLoaderResolver>().GetEventsLoader(EventLoaderResolveToken).LoadDataAsync();
    });
}
