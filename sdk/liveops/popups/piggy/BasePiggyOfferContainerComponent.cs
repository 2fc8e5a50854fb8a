namespace KestRune.LiveOps;

/// <summary>Shows one aspect of the offer that breaks a piggy bank.</summary>
public abstract class BasePiggyOfferContainerComponent : BaseContainerElementComponent<PiggyOfferContainerLayoutValue>
{
    protected static float PriceOf(ShopItem offer) => offer.Price?.Currency ?? throw new InvalidDataException("The piggy bank's offer has no price.");
}
