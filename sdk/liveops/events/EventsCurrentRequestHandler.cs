/*
 * Posts for the current events, caches a successful answer, and reports that answer or the cached
 * one to the mediator.
 */
namespace KestRune.LiveOps;

/// <summary>Makes the events call. When it fails, the events of the last answer stand in.</summary>
public sealed class EventsCurrentRequestHandler(
    bool completed,
    RequestOrder requestOrder,
    ILiveOpsLogger logger,
    IHttpClient client,
    IDataCache<EventsCurrentResponse> dataCache,
    IServiceLocator serviceLocator) : BaseRequestHandler(completed, requestOrder, logger, client), IEventsCurrentReceiver
{
    IMediator<EventsCurrentResponse?>? mediator;

    public void SetEventsCurrentReceivedMediator(IMediator<EventsCurrentResponse?> mediator) => this.mediator = mediator;

    protected override async Task HandleAsync()
    {
        var response = await Post<EventsCurrentResponse>("/api/v2/events/current", CreateRequest<LiveOpsRequest>(serviceLocator));
        if (response.IsSuccessful) dataCache.CacheData(response.Data);
        // The mediator is not told which of the two it gets. Without a mediator a good answer is
        // still cached, but nobody hears of it.
        mediator?.Notify(this, response.IsSuccessful ? response.Data : dataCache.LoadData());
    }
}
