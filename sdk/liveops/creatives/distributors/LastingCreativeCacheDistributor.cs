namespace KestRune.LiveOps;

/// <summary>Keeps every answer for the next run, in the place of the one before.</summary>
public sealed class LastingCreativeCacheDistributor(IDataCache<LiveOpsCampaignsResponse> dataCache)
    : IResponseDistributor<LiveOpsCampaignsResponse>
{
    public void Distribute(LiveOpsCampaignsResponse response) => dataCache.CacheData(response);
}
