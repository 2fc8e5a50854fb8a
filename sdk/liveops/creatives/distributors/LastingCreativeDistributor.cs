/*
 * Distribute only stores and announces an answer; DistributeCachedResponse later compiles its
 * models, queues them in the container and reports their creatives. The mediator has to be set
 * before that second step, or the reports are skipped.
 */
using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>Holds the last list of lasting creatives back until the game asks for it.</summary>
public sealed class LastingCreativeDistributor(
    ILastingCreativeModelCompiler lastingCreativeModelCompiler,
    LastingCreativeContainer lastingCreativeContainer,
    IDataCache<LiveOpsCampaignsResponse> dataCache) : IResponseDistributor<LiveOpsCampaignsResponse>, ICreativeReceiver
{
    IMediator<CreativeModel>? creativeModelReceivedMediator;

    public event EventHandler? LastingCreativeModelsAvailable;

    public LiveOpsCampaignsResponse? CachedResponse { get; private set; }

    public void SetCreativeModelReceivedMediator(IMediator<CreativeModel> mediator) => creativeModelReceivedMediator = mediator;

    public void Distribute(LiveOpsCampaignsResponse response)
    {
        // An answer without the list leaves the stored one in place, while an empty list replaces
        // it.
        if (response.LastingCreativeModels == null) return;
        CachedResponse = response;
        LastingCreativeModelsAvailable?.Invoke(this, EventArgs.Empty);
    }

    public void DistributeCachedResponse()
    {
        // An answer of this run goes before the cached one. An empty list passes and is still
        // enqueued.
        if ((CachedResponse ?? dataCache.LoadData())?.LastingCreativeModels is not { } models) return;
        foreach (var model in models) lastingCreativeModelCompiler.CompileLastingCreativeModel(model);
        // The container has the whole list before the first of its creatives is reported.
        lastingCreativeContainer.EnqueueLastingCreatives(models);
        foreach (var creative in models.SelectMany(model => model.Creatives)) creativeModelReceivedMediator?.Notify(this, creative);
    }
}
