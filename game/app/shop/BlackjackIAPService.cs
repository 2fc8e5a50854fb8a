using Engine;
using KestRune;
using KestRune.IAP;
using KestRune.LiveOps;
using KestRune.Rewards;
using KestRune.UI;
using Platform;

namespace Blackjack;

/// <summary>The game's side of a purchase: it gives the player what was bought, or says why nothing was.</summary>
public sealed class BlackjackIAPService
{
    /// <summary>The shop's name in analytics.</summary>
    public const string ScreenName = "IAP_Store";

    /// <summary>The section of the live-ops catalogue that the shop shows.</summary>
    public const string ShopSection = "general";

    static readonly PerGame<BlackjackIAPService> instance = new(() => new BlackjackIAPService());

    readonly Dictionary<string, Picture> preloadedShopImages = [];
    readonly Dictionary<string, long> chipsByTransaction = [];
    Completion<bool>? purchaseTCS;
    string? awaitedStoreProductId;

    // A purchase from the last run can arrive before this run has loaded the player. Its steps wait here.
    List<Action>? heldBack = [];

    public static BlackjackIAPService Instance => instance.Value;

    static BlackjackApplication Application => BlackjackApplication.Instance;

    static PlayerProfile Profile => Application.PlayerProfile;

    static INavigation Navigation => BlackjackApplication.Navigation;

    /// <summary>Whether this version knows such a reward. The server keeps any other for a version that does.</summary>
    public static bool CanPay(Reward? reward) => reward?.RewardType is Reward.TypeCoins or Reward.TypeDisableAds;

    /// <summary>Says that there is no connection, unless that is being said already.</summary>
    public static void ShowOfflineScreen()
    {
        if (!Navigation.Stack.Any(static screen => screen is ShopOfflineScreen)) Navigation.Push<ShopOfflineScreen>();
    }

    public void Init()
    {
        var inApps = SDK.InApps;
        inApps.AnalyticsDelegate = new BlackjackInAppsAnalyticsDelegate(WithPlayer);
        inApps.SuccessfulPurchase += (product, rewards) => WithPlayer(() => ProcessSuccessfulPurchase(product, rewards));
        inApps.FailedPurchase = ProcessFailedPurchase;
        inApps.CatalogUpdated = () => PreloadShopAssets().Forget();
        SDK.Rewards.RewardReceived += reward => WithPlayer(() => RewardReceived(reward));
        if (inApps is LiveOpsInApps own) own.FailedPurchaseByInternetConnection += ProcessFailedPurchaseByInternetConnection;
    }

    /// <summary>Called once the player is loaded and at a table; runs the steps that were held back.</summary>
    public void PlayerHasArrived()
    {
        (var steps, heldBack) = (heldBack ?? [], null);
        foreach (var step in steps) step.SafeInvoke();
    }

    /// <summary>True when it was bought. An earlier purchase that is still awaited ends with false.</summary>
    public Task<bool> MakePurchase(Product product, ShopItem shopItem)
    {
        purchaseTCS?.Complete(false);
        var purchase = purchaseTCS = new Completion<bool>();
        awaitedStoreProductId = shopItem.CurrentPrice?.StoreProductId;
        ((LiveOpsInApps)SDK.InApps).MakePurchase(product, shopItem, ShopSection);
        return purchase.Task;
    }

    public void ProcessReward(IEnumerable<Reward>? rewards)
    {
        foreach (var reward in rewards ?? []) ProcessReward(reward);
    }

    public void ProcessReward(Reward? reward)
    {
        switch (reward?.RewardType)
        {
            case Reward.TypeCoins when reward.Quantity > 0:
                Application.AddChips(reward.Quantity, RewardOption.DoubleChips, visualize: true);
                break;
            case Reward.TypeDisableAds:
                Profile.AdsDisabled = true;
                Application.LiveOpsAttributes.SetAdsDisabledAttribute();
                SDK.Analytics.LogEvent("Ads_Disabled");
                break;
        }
    }

    public async Task<Picture?> GetProductCellImage(string? url) =>
        string.IsNullOrEmpty(url) || FileDownloader.IsLocalPath(url)
            ? null
            : preloadedShopImages.GetValueOrDefault(url) ?? await FileDownloader.Instance.DownloadSprite(url);

    static Term MessageFor(PurchaseFailureReason reason) => reason switch
    {
        PurchaseFailureReason.PurchasingUnavailable or PurchaseFailureReason.ProductUnavailable =>
            Localization.Text.PurchaseFailedPopupProductUnavailableMessage,
        PurchaseFailureReason.ExistingPurchasePending or PurchaseFailureReason.DuplicateTransaction =>
            Localization.Text.PurchaseFailedPopupDuplicateTransactionMessage,
        PurchaseFailureReason.UserCancelled => Localization.Text.PurchaseFailedPopupUserCancelledMessage,
        _ => Localization.Text.PurchaseFailedPopupDefaultMessage,
    };

    void WithPlayer(Action step)
    {
        if (heldBack == null) step();
        else heldBack.Add(step);
    }

    void RewardReceived(UserReward userReward)
    {
        if (userReward.TransactionId is not { Length: > 0 } transaction || !CanPay(userReward.Reward)) return;
        var before = Profile.Credit;
        Profile.Receive(userReward.Id, () =>
        {
            userReward.ApplySale();
            ProcessReward(userReward.Reward);
        });
        chipsByTransaction[transaction] = chipsByTransaction.GetValueOrDefault(transaction) + (Profile.Credit - before);
        SDK.Rewards.ConsumeRewards(userReward);
    }

    void ProcessSuccessfulPurchase(StoreProduct? storeProduct, List<Reward>? rewards)
    {
        // Whoever waits goes on only after all of this.
        EndWaiting(storeProduct, bought: true);
        var before = Profile.Credit;
        ProcessReward(rewards);
        if (storeProduct == null) return;
        chipsByTransaction.Remove(storeProduct.TransactionId ?? "", out var granted);
        var amount = granted + (Profile.Credit - before);
        BlackjackAnalytics.Instance.LogCurrencyTransaction(ScreenName, amount, "purchase", subtype: null, storeProduct.TransactionId);
    }

    void ProcessFailedPurchase(StoreProduct? storeProduct, PurchaseFailureReason reason)
    {
        EndWaiting(storeProduct, bought: false);
        Navigation.ShowPopup<SimplePopup>(new()
        {
            TitleKey = Localization.Text.PurchaseFailedPopupTitle.Name,
            MessageKey = MessageFor(reason).Name,
            YesButtonTextKey = Localization.Text.Ok.Name,
            HasNoButton = false,
        }).Forget();
    }

    void ProcessFailedPurchaseByInternetConnection(StoreProduct? storeProduct)
    {
        EndWaiting(storeProduct, bought: false);
        ShowOfflineScreen();
    }

    // An earlier purchase can end while another one runs. An attempt that fails before it has reached the store names no product.
    void EndWaiting(StoreProduct? storeProduct, bool bought)
    {
        if (storeProduct == null || storeProduct.Id == awaitedStoreProductId) purchaseTCS?.Complete(bought);
    }

    async Task PreloadShopAssets()
    {
        foreach (var url in SDK.InApps.Catalog?.Products.Select(product => product.ImageUrl).ToList() ?? [])
        {
            if (await GetProductCellImage(url) is { } picture) preloadedShopImages.TryAdd(url!, picture);
        }
    }
}
