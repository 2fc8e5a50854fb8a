namespace KestRune.LiveOps;

/// <summary>What the player gets, with all that a sale adds.</summary>
public sealed class RewardOfferContainerComponent : BaseRewardOfferContainerComponent
{
    protected override long HandleRewardQuantity(long quantity, ShopItem offer) =>
        offer.MoreValuePercents is { } percents ? (long)Math.Round(quantity * percents / 100m, MidpointRounding.ToEven) : quantity;
}
