/*
 * Posts the request for opening chests and hands the resulting events to the distributor, after a
 * failure as well as after a success.
 */
namespace KestRune.LiveOps;

/// <summary>Asks the server to open the chests that have been gathered.</summary>
public sealed class OpenChestsRequestHandler(
    bool completed,
    RequestOrder requestOrder,
    ILiveOpsLogger logger,
    IHttpClient client,
    IResponseDistributor<EventsCurrentResponse?> responseDistributor,
    IServiceLocator serviceLocator) : BaseRequestHandler(completed, requestOrder, logger, client)
{
    public const string OpenChestPath = "/api/v2/events/open_chests";

    protected override async Task HandleAsync()
    {
        var response = await Post<EventsCurrentResponse>(OpenChestPath, CreateRequest<OpenChestRequest>(serviceLocator));
        if (!response.IsSuccessful)
        {
            Logger.LogError($"[KRNLiveOps] OpenChestsRequestHandler failed with http status code {response.HttpStatusCode}.");
        }

        // Null after a failure makes the mediator behind OpenChestResponseDistributor forget the
        // events of an earlier call, which would otherwise look like this one's result.
        responseDistributor.Distribute(response.IsSuccessful ? response.Data : null);
    }
}
