namespace KestRune.LiveOps;

/// <summary>Serves the catalogue of the last visit until the server has been reached, and keeps each newer one.</summary>
public sealed class CacheProxyShopLoader(
    IShopLoader shopLoader,
    RequestToken initRequestToken,
    LiveOpsUser liveOpsUser,
    IShopCache shopCache,
    ILiveOpsLogger logger) : IShopLoader
{
    public async Task LoadShopAsync()
    {
        if (!initRequestToken.Free)
        {
            logger.Log("[KRNLiveOps] Init request in progress, load shop from cache.");
            liveOpsUser.Shop = shopCache.LoadShop();
            liveOpsUser.LastShopRequestWasSuccessful = false;
            return;
        }

        logger.Log("[KRNLiveOps] Init request was successful, request shop from server.");
        await shopLoader.LoadShopAsync();
        shopCache.CacheShop(liveOpsUser.Shop);
    }
}
