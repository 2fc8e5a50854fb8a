/*
 * Passes each model of a response to the mediator in list order. Set the mediator before the first
 * Distribute, as models are otherwise skipped; a null list counts as empty.
 */
namespace KestRune.LiveOps;

/// <summary>Reports each offer of an answer.</summary>
public sealed class CampaignCreativesDistributor : IResponseDistributor<LiveOpsCampaignsResponse>, ICreativeReceiver
{
    IMediator<CreativeModel>? creativeModelReceivedMediator;

    public void SetCreativeModelReceivedMediator(IMediator<CreativeModel> mediator) => creativeModelReceivedMediator = mediator;

    public void Distribute(LiveOpsCampaignsResponse response)
    {
        foreach (var model in response.CreativeModels ?? []) creativeModelReceivedMediator?.Notify(this, model);
    }
}
