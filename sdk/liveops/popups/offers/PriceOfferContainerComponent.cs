namespace KestRune.LiveOps;

/// <summary>The price that holds now; hidden when the store does not sell the offer.</summary>
public sealed class PriceOfferContainerComponent : BasePriceOfferContainerComponent
{
    protected override void PopulateInternal(OfferContainerLayoutValue offer, ILiveOpsProcessDelegate processDelegate)
    {
        if (offer.PriceType == PriceType.PriceReal) PopulatePrice(offer.CurrentPrice?.StoreProductId, processDelegate);
        else Hide();
    }
}
