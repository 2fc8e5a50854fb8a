namespace KestRune.LiveOps;

/// <summary>What the player would get without the sale; hidden when it adds nothing.</summary>
public sealed class PreviousRewardOfferContainerComponent : BaseRewardOfferContainerComponent
{
    protected override void PopulateInternal(OfferContainerLayoutValue offer, ILiveOpsProcessDelegate processDelegate)
    {
        if (ShowIf(offer.SaleType == SaleType.MoreValue)) base.PopulateInternal(offer, processDelegate);
    }
}
