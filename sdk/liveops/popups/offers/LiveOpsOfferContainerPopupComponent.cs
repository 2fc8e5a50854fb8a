/*
 * Hands the offer to each part on Populate, and keeps it with the delegate for a later press.
 * OnBuyOfferUI then starts Buy, which reports the interaction only after a successful purchase.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>One offer: has its parts show it, and buys it.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsOffer)]
public sealed class LiveOpsOfferContainerPopupComponent : BaseLiveOpsPopupElementComponent<OfferContainerManifest, OfferContainerLayoutValue>
{
    OfferContainerLayoutValue? offer;
    ILiveOpsProcessDelegate? liveOpsProcessDelegate;

    public BaseOfferContainerComponent[]? OfferContainerComponents { get; set; }

    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.OfferContainer;

    /// <summary>
    /// Before Populate both fields are null, and Buy then does nothing.
    /// </summary>
    public void OnBuyOfferUI() => Buy(offer, liveOpsProcessDelegate).Forget();

    protected override void PopulateInternal(OfferContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
        (offer, liveOpsProcessDelegate) = (value, processDelegate);
        foreach (var part in OfferContainerComponents ?? [])
        {
            // A part that no longer exists is skipped, so the others still get the offer.
            if (part.Exists()) part.Populate(value, processDelegate);
        }
    }
}
