namespace KestRune.LiveOps;

/// <summary>Reads no kept answer, and one that said nothing of lasting creatives, as an empty list.</summary>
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
