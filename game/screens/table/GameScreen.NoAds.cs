/*
 * Decides whether the table offers ad removal, and carries the purchase from the top bar's button
 * to the shop service and back.
 */
using Engine;
using KestRune;
using KestRune.LiveOps;

namespace Blackjack;

/// <summary>The offer of ad removal, which is made to players who have seen an ad.</summary>
public sealed partial class GameScreen
{
    BlackjackAds Ads => Intent.BlackjackAds;

    public void UpdateAdsRemovalButton()
    {
        var allowed = BlackjackConfig.NoAdsButtonOnBettingScreenEnabled && Ads.FirstAdShown && !profile.AdsDisabled;
        // The first item of the section "table" that can be sold is offered; null hides the
        // button.
        var item = allowed && SDK.InApps is LiveOpsInApps inApps ? inApps.Shop?.ItemsOf("table").FirstOrDefault(inApps.Sells) : null;
        TopBar.UpdateAdsRemovalButton(item != null && Enabled, item);
    }

    async void OnClickAdsRemoval(ShopItem? item)
    {
        // A missing item or product counts as not bought, so the top bar still gets an answer.
        var bought = item != null
            && SDK.InApps.GetProduct(item.ProductId) is { } product
            && await BlackjackIAPService.Instance.MakePurchase(product, item);
        if (!this.Exists()) return;
        if (bought) TopBar.AdsRemovalPurchaseSuccessful();
        else TopBar.AdsRemovalPurchaseFailed();
    }
}
