namespace KestRune.LiveOps;

/// <summary>Stands in for a game that has given none, so that a popup which needs one says what is missing.</summary>
sealed class NoProcessDelegate : ILiveOpsProcessDelegate
{
    public bool HasCachedRewardedVideo => false;

    static InvalidOperationException Missing => new("This popup needs the game's help: set LiveOpsProcessDelegate before Init.");

    public Task<bool> MakePurchase(ShopItem shopItem) => throw Missing;

    public LiveOpsStoreProductMetadata GetStoreProductMetadata(string storeProductId) => throw Missing;

    public string GetTranslation(string key) => throw Missing;
}
