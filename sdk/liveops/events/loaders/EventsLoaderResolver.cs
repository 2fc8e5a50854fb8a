namespace KestRune.LiveOps;

/// <summary>Finds a loader of events by its name.</summary>
public sealed class EventsLoaderResolver
{
    readonly Dictionary<string, IDataLoader<EventsCurrentResponse>> eventsLoaders = [];

    public void AddEventsLoader(string token, IDataLoader<EventsCurrentResponse> loader) => eventsLoaders[token] = loader;

    /// <exception cref="KeyNotFoundException">None was added under this name.</exception>
    public IDataLoader<EventsCurrentResponse> GetEventsLoader(string token) => eventsLoaders[token];
}
