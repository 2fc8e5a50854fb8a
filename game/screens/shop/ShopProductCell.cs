/*
 * Fills the cell from its ShopItem whenever the model changes. ModelUpdated looks up the product
 * and first settles whether the pack is paid for by watching an ad, because ShowPrice and the
 * state of the video button depend on that. The contents, price, label and picture follow. A click
 * only raises BuyClicked with the item and leaves the purchase to the listener.
 */
using Engine;
using KestRune;
using KestRune.IAP;
using KestRune.LiveOps;
using KestRune.Rewards;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>One pack in the shop: what is in it, what it costs, and what is special about it.</summary>
public sealed class ShopProductCell : ListViewCell<ShopItem>
{
    bool isAd;

    public event Action<ShopItem>? BuyClicked;

    public required Label ValueLabel { get; init; }

    public required ControlSkin PrediscountValueLabel { get; init; }

    public required Label PriceLabel { get; init; }

    public required ControlSkin PrediscountPriceLabel { get; init; }

    public required ControlSkin MoreValuePercentLabel { get; init; }

    public required Button BuyButton { get; init; }

    public required Button BuyForAdButton { get; init; }

    public required SceneObject DisableAdsLabel { get; init; }

    public required SceneObject SpecialOfferLabel { get; init; }

    public required SceneObject MostPopularLabel { get; init; }

    public required SceneObject BestValueLabel { get; init; }

    /// <summary>A cell shows the one at its own place in the list, whatever it sells.</summary>
    public required SceneObject[] HardcodedIconImages { get; init; }

    bool IsBuyButtonInteractible => !isAd || SDK.Ads.HasCachedRewardedVideo;

    public void OnBuyButtonClick() => BuyClicked?.Invoke(Model!);

    protected override void ModelUpdated()
    {
        var item = Model!;
        var product = SDK.InApps.GetProduct(item.ProductId);
        // Either source is enough. An unknown product gives null, and then the item's price type
        // alone decides and the list of rewards is empty.
        isAd = product?.IsAd == true || item.PriceType == PriceType.Ads;
        ShowContent(item, product?.Rewards ?? []);
        ShowPrice(item);
        ShowLabel(item.Label);
        // A cell beyond the last picture shows none.
        for (var i = 0; i < HardcodedIconImages.Length; i++) HardcodedIconImages[i].Active = i == Index;
    }

    /// <summary>
    /// Asked again at each update, because a video can become available or be used up while the
    /// shop is open.
    /// </summary>
    protected override void OnUpdate() => BuyForAdButton.Interactable = IsBuyButtonInteractible;

    void ShowContent(ShopItem item, List<Reward> rewards)
    {
        // The list may hold null entries, hence the check inside the search. Without a coin reward
        // chips is null and both figures are hidden.
        var chips = rewards.Find(reward => reward?.RewardType == Reward.TypeCoins);
        var percents = item.MoreValuePercents;
        ValueLabel.Object.Active = chips != null;
        ValueLabel.Text = TextExtensions.GetDelimiterFormattedNumber(chips?.QuantityAt(percents ?? 100) ?? 0);
        PrediscountValueLabel.Object.Active = chips != null && percents != null;
        PrediscountValueLabel.Text = chips == null ? "" : TextExtensions.GetDelimiterFormattedNumber(chips.Quantity);
        MoreValuePercentLabel.Object.Active = percents != null;
        // The percentage counts the plain quantity as 100, so 150 reads as "50%" more. When it is
        // null the label is hidden, and QuantityAt above is asked for 100.
        MoreValuePercentLabel.Text = Localization.Mask.ShopMoreValue.With($"{percents - 100L}%");

        var removesAds = rewards.Exists(reward => reward?.RewardType == Reward.TypeDisableAds);
        // A player whose ads are already off is not told that the pack removes them.
        DisableAdsLabel.Active = removesAds && !BlackjackApplication.Instance.PlayerProfile.AdsDisabled;
    }

    void ShowPrice(ShopItem item)
    {
        // Counted from one, so the first cell has "Buy1".
        BuyButton.Object.Name = $"Buy{Index + 1}";
        BuyButton.Object.Active = !isAd;
        BuyForAdButton.Object.Active = isAd;
        BuyForAdButton.Interactable = IsBuyButtonInteractible;
        if (isAd) return;

        PriceLabel.Text = PriceText.Of(item.CurrentPrice);
        // In a price cut CurrentPrice is what the player pays, and Price is the former one shown
        // beside it. Other kinds of sale hide the former price.
        PrediscountPriceLabel.Object.Active = item.SaleType == SaleType.PriceCut;
        if (item.SaleType == SaleType.PriceCut) PrediscountPriceLabel.Text = PriceText.Of(item.Price);
    }

    /// <summary>
    /// A null or unknown label turns all three tags off. The highlight follows the popular tag
    /// alone and is set either way, so a cell loses it when its next model is not popular.
    /// </summary>
    void ShowLabel(string? label)
    {
        MostPopularLabel.Active = label == Product.LabelMostPopular;
        BestValueLabel.Active = label == Product.LabelBestValue;
        SpecialOfferLabel.Active = label == Product.LabelSpecialOffer;
        ShopProductCellTemplate.Highlight(this, MostPopularLabel.Active, Game.Style);
    }
}
