namespace KestRune.LiveOps;

/// <summary>Lets a whole chain stand where one loader is wanted.</summary>
public sealed class EventsXDataLoader(IEventsXLoader loader) : IDataLoader<EventsCurrentResponse>
{
    public Task<EventsCurrentResponse?> LoadDataAsync() => loader.LoadDataAsync();
}
