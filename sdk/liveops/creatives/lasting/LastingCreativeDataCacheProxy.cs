namespace KestRune.LiveOps;

/// <summary>Gives an empty list when no answer is cached, or the cached one has no lasting creatives.</summary>
public sealed class LastingCreativeDataCacheProxy(IDataCache<LiveOpsCampaignsResponse> dataCache) : IDataCache<LiveOpsCampaignsResponse>
{
    public LiveOpsCampaignsResponse LoadData()
    {
        var response = dataCache.LoadData() ?? new();
        response.LastingCreativeModels ??= [];
        return response;
    }

    public void CacheData(LiveOpsCampaignsResponse? data) => dataCache.CacheData(data);
}
