namespace KestRune.LiveOps;

/// <summary>The base of the chain's links; it passes everything on to the next one.</summary>
public abstract class BaseEventsXLoader : IEventsXLoader
{
    IEventsXLoader? next;

    public IEventsXLoader SetNext(IEventsXLoader loader) => next = loader;

    public virtual async Task<EventsCurrentResponse?> LoadDataAsync() => next == null ? null : await next.LoadDataAsync();
}
