/*
 * Posts for the current piggy bank under the token handling of BaseRequestHandler, and passes a
 * complete model to the distributor. Any other outcome, be it an unsuccessful answer, a missing
 * model or an exception, makes HandleAsync enqueue nulls instead.
 */
using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>Makes the piggy-bank call. Whatever comes of it, the container gets two entries, since a caller waits for them.</summary>
public sealed class PiggyBankRequestHandler(
    bool completed,
    RequestOrder requestOrder,
    ILiveOpsLogger logger,
    IHttpClient client,
    PiggyBankCreativeModelsDistributor piggyBankCreativeModelsDistributor,
    ICreativeContainer creativeContainer,
    IServiceLocator serviceLocator) : BaseRequestHandler(completed, requestOrder, logger, client)
{
    protected override async Task HandleAsync()
    {
        var onTheirWay = false;
        try
        {
            var response = await Post<PiggyBankResponse>("/api/v1/piggy_banks/current", CreateRequest<LiveOpsRequest>(serviceLocator));
            onTheirWay = response.IsSuccessful && HandleResponseModel(response.Data.PiggyBankModel);
        }
        finally
        {
            // Being in finally, this also runs when Post throws, and the exception still travels
            // on to InvokeAsync afterwards.
            for (var i = 0; !onTheirWay && i < PiggyBankCreativeContainer.PiggyCreativesAmount; i++) creativeContainer.EnqueueCreative(null);
        }
    }

    bool HandleResponseModel(PiggyBankModel? model)
    {
        // A model with just one of its two creatives counts as none, so both entries become null.
        if (model is not { PiggyCreativeModel: not null, PiggyIconCreativeModel: not null }) return false;
        piggyBankCreativeModelsDistributor.Distribute(model);
        return true;
    }
}
