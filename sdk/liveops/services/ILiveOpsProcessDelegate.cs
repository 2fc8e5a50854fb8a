namespace KestRune.LiveOps;

/// <summary>What live-ops popups ask of the game that shows them.</summary>
[Documentation(DocumentationSection.ProcessDelegate)]
public interface ILiveOpsProcessDelegate
{
    bool HasCachedRewardedVideo { get; }

    /// <summary>True when the item was bought.</summary>
    Task<bool> MakePurchase(ShopItem shopItem);

    LiveOpsStoreProductMetadata? GetStoreProductMetadata(string storeProductId);

    string GetTranslation(string key);
}
