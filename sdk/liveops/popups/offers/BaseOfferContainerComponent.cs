namespace KestRune.LiveOps;

/// <summary>Shows one aspect of an offer.</summary>
public abstract class BaseOfferContainerComponent : BaseContainerElementComponent<OfferContainerLayoutValue>
{
    /// <summary>How much the offer gives when it is on sale for more; 150 is half as much again.</summary>
    protected static int? MoreValuePercents(ShopItem offer) => offer.SaleType == SaleType.MoreValue ? offer.Sale?.Percents : null;
}
