namespace KestRune.LiveOps;

/// <summary>Gets events from the server, and reports them to one mediator.</summary>
public interface IEventsCurrentReceiver
{
    void SetEventsCurrentReceivedMediator(IMediator<EventsCurrentResponse?> mediator);
}
