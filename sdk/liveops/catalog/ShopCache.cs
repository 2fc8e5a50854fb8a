/*
 * Keeps one catalogue as a file in the device's data folder: CacheShop writes what LoadShop reads
 * back, and both log the shop through its ToString, which leaves out items and tokens.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Keeps the catalogue in a file.</summary>
public sealed class ShopCache(ILiveOpsLogger logger) : IShopCache
{
    public string ShopCacheFilePath { get; } = RunningGame.Current.Device.DataFolder + "/LiveOps/shop.json";

    public Shop? LoadShop()
    {
        var shop = JSON.DeserializeFromFile<Shop>(ShopCacheFilePath, null);
        logger.Log($"[KRNLiveOps][Files] Load shop from cache {shop}.");
        return shop;
    }

    public void CacheShop(Shop? shop)
    {
        logger.Log($"[KRNLiveOps][Files] Cache shop {shop}.");
        JSON.SerializeToFile(ShopCacheFilePath, shop, logger);
    }
}
