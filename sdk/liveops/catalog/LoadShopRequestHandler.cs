/*
 * Posts a catalogue request and, on success, replaces the user's shop. The success flag is written
 * for either outcome, so it tells whether the shop held now came from the latest answer.
 */
namespace KestRune.LiveOps;

/// <summary>Makes the catalogue call. When it fails, the user keeps the catalogue from before.</summary>
public sealed class LoadShopRequestHandler(
    bool completed,
    RequestOrder requestOrder,
    LiveOpsUser liveOpsUser,
    ILiveOpsLogger logger,
    IHttpClient client,
    IServiceLocator serviceLocator) : BaseRequestHandler(completed, requestOrder, logger, client)
{
    protected override async Task HandleAsync()
    {
        Logger.Log("[KRNLiveOps] Load shop");
        var request = CreateRequest<LiveOpsRequest>(serviceLocator);
        var response = await Post<LiveOpsResponse>("/api/v1/catalog", request);
        if (response.IsSuccessful)
        {
            liveOpsUser.Shop = response.Data.Shop;
            // Passes the attributes of this request, not the user's present ones, so that it names
            // just what was sent.
            liveOpsUser.ClearSentAttributes(request.Attributes);
        }

        liveOpsUser.LastShopRequestWasSuccessful = response.IsSuccessful;
    }
}
