namespace KestRune.LiveOps;

/// <summary>A link that leaves everything to the next one.</summary>
public abstract class BaseEventsXLoader : IEventsXLoader
{
    IEventsXLoader? next;

    public IEventsXLoader SetNext(IEventsXLoader loader) => next = loader;

    public virtual async Task<EventsCurrentResponse?> LoadDataAsync() => next == null ? null : await next.LoadDataAsync();
}
