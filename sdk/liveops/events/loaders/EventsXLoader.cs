namespace KestRune.LiveOps;

/// <summary>The end of the chain: makes a call, and gives what came of it.</summary>
public sealed class EventsXLoader(IRequestHandler eventsRequestHandler, EventsCurrentReceivedMediator eventsCurrentReceivedMediator)
    : BaseEventsXLoader, IDataLoader<EventsCurrentResponse>
{
    public override async Task<EventsCurrentResponse?> LoadDataAsync()
    {
        await eventsRequestHandler.InvokeAsync();
        return eventsCurrentReceivedMediator.EventsCurrentResponse;
    }
}
