namespace KestRune.LiveOps;

/// <summary>A link in the chain that decides where events come from.</summary>
public interface IEventsXLoader
{
    /// <summary>Gives the same loader back, so that a chain can be written in one line.</summary>
    IEventsXLoader SetNext(IEventsXLoader loader);

    Task<EventsCurrentResponse?> LoadDataAsync();
}
