using Engine;
using KestRune;
using KestRune.IAP;
using KestRune.LiveOps;
using KestRune.Rewards;
using KestRune.UI;

namespace Blackjack;

/// <summary>Lists the packs of chips that are on offer, and sells them for money or for a video.</summary>
public sealed class ShopScreen : UIScreen<ShopScreenIntent>
{
    public const string IsCatalogLoaded = "IsCatalogLoaded";

    bool leaving;

    /// <summary>In seconds.</summary>
    public float ConnectionFailedTimeout { get; set; } = 7;

    public required ShopProductListView ProductListView { get; init; }

    /// <summary>Covers the list while a purchase or a video runs.</summary>
    public required SceneObject LoadingOverlay { get; init; }

    /// <summary>Shows either the waiting ring or the list.</summary>
    public required Animator CatalogAnimator { get; init; }

    static LiveOpsInApps InApps => (LiveOpsInApps)SDK.InApps;

    /// <summary>A player who leaves without buying may still want the free chips.</summary>
    public async void CloseAndShowPopup()
    {
        if (!await Leave() || !BlackjackConfig.NeedToResurfaceGetChipsAdPopupOnStoreClose) return;
        await CloseTask;
        if (!Navigation.Stack.Any(static screen => screen is AddCoinsScreen or ShopScreen)) Navigation.Push<AddCoinsScreen>();
    }

    public override void OnAndroidBackPressed() => CloseAndShowPopup();

    public override void OnClose() => leaving = true;

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        ShowBusy(false);
        ConnectToShop().Forget();
    }

    protected override void OnUpdate()
    {
        if (!leaving && Game.Device.Network == NetworkReach.None) GoOffline().Forget();
    }

    /// <summary>A single lost answer does not mean that there is no connection. Who has been told so, or has left, wants no second try.</summary>
    async Task FetchCatalog()
    {
        await InApps.FetchCatalog();
        if (!InApps.IsAvailable && Navigation.Stack.LastOrDefault() == this) await InApps.FetchCatalog();
    }

    async Task ConnectToShop()
    {
        CatalogAnimator.SetBool(IsCatalogLoaded, false);
        var fetch = FetchCatalog();
        fetch.Forget();
        var first = await Waits.FirstOf(Game.Clock.Delay(TimeSpan.FromSeconds(ConnectionFailedTimeout)), fetch);
        if (!this.Exists() || leaving) return;
        if (first == fetch && InApps.IsAvailable) OpenCatalog(InApps.Catalog!);
        else ShowConnectionFailedPopup();
    }

    void OpenCatalog(CatalogResponse catalog)
    {
        BlackjackAnalytics.Instance.LogStoreOpen(catalog);
        UpdateProductList();
        CatalogAnimator.SetBool(IsCatalogLoaded, true);
    }

    void UpdateProductList()
    {
        var offered = InApps.Shop?.ItemsOf(BlackjackIAPService.ShopSection) ?? [];
        ProductListView.SetItems([.. offered.Where(CanBeHad)]);
        foreach (var cell in ProductListView.Cells) cell.BuyClicked += BuyProductClicked;

        static bool CanBeHad(ShopItem item) =>
            (item.PriceType != PriceType.PriceReal || InApps.Sells(item)) && InApps.GetProduct(item.ProductId) != null;
    }

    void ShowConnectionFailedPopup() => Navigation.ShowPopup<SimplePopup>(new()
    {
        TitleKey = Localization.Text.ConnectionFailedTitle.Name,
        MessageKey = Localization.Text.ConnectionFailedMessage.Name,
        YesButtonTextKey = Localization.Text.Ok.Name,
        HasNoButton = false,
        YesButtonAction = () => Leave().Forget(),
        NoButtonAction = () => Leave().Forget(),
    }).Forget();

    async void BuyProductClicked(ShopItem shopItem)
    {
        if (LoadingOverlay.Active || InApps.GetProduct(shopItem.ProductId) is not { } product) return;
        ShowBusy(true);
        if (product.IsAd || shopItem.PriceType == PriceType.Ads)
        {
            var (ads, rewards) = (BlackjackApplication.Instance.BlackjackAds, RewardsOf(product, shopItem.MoreValuePercents ?? 100));
            ads.ShowRewardedVideo(BlackjackAdsPlacements.ShopRewardedPlacement, completed => OnVideoEnded(rewards, completed), ChipsIn(rewards));
        }
        else
        {
            OnBuyingEnded(await Intent.IAPService.MakePurchase(product, shopItem));
        }
    }

    /// <summary>What a video pays in a sale. To a purchase the server's own terms apply.</summary>
    static List<Reward> RewardsOf(Product product, int percents) =>
    [
        .. (product.Rewards ?? []).OfType<Reward>()
            .Select(reward => new Reward { RewardType = reward.RewardType, Quantity = reward.QuantityAt(percents) }),
    ];

    static long ChipsIn(List<Reward> rewards) => long.CreateSaturating(
        rewards.Sum(static reward => reward is { RewardType: Reward.TypeCoins, Quantity: > 0 } ? reward.Quantity : 0m));

    // The chips are due even when the shop has gone meanwhile.
    void OnVideoEnded(List<Reward> rewards, bool completed)
    {
        if (completed)
        {
            var profile = BlackjackApplication.Instance.PlayerProfile;
            var before = profile.Credit;
            Intent.IAPService.ProcessReward(rewards);
            BlackjackAnalytics.Instance.LogCurrencyTransaction(BlackjackIAPService.ScreenName, profile.Credit - before, "ad", "purchase");
        }

        OnBuyingEnded(completed);
    }

    void OnBuyingEnded(bool bought)
    {
        if (!this.Exists()) return;
        ShowBusy(false);
        if (bought) Leave().Forget();
    }

    void ShowBusy(bool busy)
    {
        LoadingOverlay.Active = busy;
        ProductListView.Dimmed = busy;
    }

    async Task GoOffline()
    {
        // A purchase that got no answer has said so already, above the shop.
        if (Navigation.Stack is [.., ShopOfflineScreen]) Navigation.Pop(animated: false).Forget();
        if (await Leave()) BlackjackIAPService.ShowOfflineScreen();
    }

    /// <summary>Closes this screen once those above it have gone. False when something else has closed it meanwhile.</summary>
    async Task<bool> Leave()
    {
        if (leaving) return false;
        leaving = true;
        while (Navigation.Stack.Contains(this))
        {
            if (Navigation.Stack[^1] == this)
            {
                Close();
                return true;
            }

            await Game.Clock.NextFrame();
        }

        return false;
    }
}
