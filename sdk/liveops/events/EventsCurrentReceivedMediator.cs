/*
 * Registers itself with one receiver when constructed, then holds that receiver's latest report
 * for loaders to read.
 */
namespace KestRune.LiveOps;

/// <summary>Keeps the last events that its receiver reported.</summary>
public sealed class EventsCurrentReceivedMediator : IMediator<EventsCurrentResponse?>
{
    readonly IEventsCurrentReceiver eventsCurrentReceiver;

    public EventsCurrentReceivedMediator(IEventsCurrentReceiver eventsCurrentReceiver)
    {
        this.eventsCurrentReceiver = eventsCurrentReceiver;
        eventsCurrentReceiver.SetEventsCurrentReceivedMediator(this);
    }

    public EventsCurrentResponse? EventsCurrentResponse { get; private set; }

    public void Notify(object sender, EventsCurrentResponse? value)
    {
        // Reports from another sender are dropped; a null from the right one replaces the events
        // held so far.
        if (sender == eventsCurrentReceiver) EventsCurrentResponse = value;
    }
}
