using Engine;

namespace KestRune.LiveOps;

/// <summary>Looks up a popup's texts itself, and passes everything else on to the game's delegate.</summary>
/// <param name="liveOpsProcessDelegate">Without one, only popups that sell nothing can be shown.</param>
public sealed class LiveOpsLocalizationProxyProcessDelegate(ILiveOpsProcessDelegate? liveOpsProcessDelegate) : ILiveOpsProcessDelegate
{
    public bool HasCachedRewardedVideo => liveOpsProcessDelegate?.HasCachedRewardedVideo ?? false;

    ILiveOpsProcessDelegate Seller =>
        liveOpsProcessDelegate ?? throw new InvalidOperationException("This popup sells something: set LiveOpsProcessDelegate before Init.");

    public Task<bool> MakePurchase(ShopItem shopItem) => Seller.MakePurchase(shopItem);

    public LiveOpsStoreProductMetadata? GetStoreProductMetadata(string storeProductId) => Seller.GetStoreProductMetadata(storeProductId);

    public string GetTranslation(string key) => RunningGame.Current.Translations.Get(key);
}
