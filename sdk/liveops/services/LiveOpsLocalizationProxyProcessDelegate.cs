using Engine;

namespace KestRune.LiveOps;

/// <summary>Passes everything on to the game but the texts, which it looks up itself.</summary>
public sealed class LiveOpsLocalizationProxyProcessDelegate(ILiveOpsProcessDelegate liveOpsProcessDelegate) : ILiveOpsProcessDelegate
{
    public bool HasCachedRewardedVideo => liveOpsProcessDelegate.HasCachedRewardedVideo;

    public Task<bool> MakePurchase(ShopItem shopItem) => liveOpsProcessDelegate.MakePurchase(shopItem);

    public LiveOpsStoreProductMetadata? GetStoreProductMetadata(string storeProductId) =>
        liveOpsProcessDelegate.GetStoreProductMetadata(storeProductId);

    public string GetTranslation(string key) => RunningGame.Current.Translations.Get(key);
}
