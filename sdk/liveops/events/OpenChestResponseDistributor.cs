namespace KestRune.LiveOps;

/// <summary>Reports the events as they are after chests were opened, or that none could be.</summary>
public sealed class OpenChestResponseDistributor : IResponseDistributor<EventsCurrentResponse?>, IEventsCurrentReceiver
{
    IMediator<EventsCurrentResponse?>? mediator;

    public void SetEventsCurrentReceivedMediator(IMediator<EventsCurrentResponse?> mediator) => this.mediator = mediator;

    public void Distribute(EventsCurrentResponse? response) => mediator?.Notify(this, response);
}
