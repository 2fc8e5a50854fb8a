/*
 * Pairs places with contents by position and writes each quantity after HandleRewardQuantity,
 * which a subclass may override to change it.
 */
namespace KestRune.LiveOps;

/// <summary>Shows the contents of an offer, as many as it has places for.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsOfferReward)]
public abstract class BaseRewardOfferContainerComponent : BaseOfferContainerComponent
{
    public RewardsItemComponent[] RewardsItemComponents { get; set; } = [];

    protected override void PopulateInternal(OfferContainerLayoutValue offer, ILiveOpsProcessDelegate processDelegate)
    {
        // Zip stops at the shorter side: with three places and two contents, the third place is
        // left untouched.
        foreach (var (place, content) in RewardsItemComponents.Zip(offer.ItemProduct?.ItemContent ?? []))
        {
            place.Populate(HandleRewardQuantity(content.Quantity, offer));
        }
    }

    protected virtual long HandleRewardQuantity(long quantity, ShopItem offer) => quantity;
}
