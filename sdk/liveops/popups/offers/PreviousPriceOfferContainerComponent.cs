namespace KestRune.LiveOps;

/// <summary>The price before it was cut; hidden when it was not.</summary>
public sealed class PreviousPriceOfferContainerComponent : BasePriceOfferContainerComponent
{
    protected override void PopulateInternal(OfferContainerLayoutValue offer, ILiveOpsProcessDelegate processDelegate)
    {
        if (offer.SaleType == SaleType.PriceCut) PopulatePrice(offer.Price?.StoreProductId, processDelegate);
        else Hide();
    }
}
