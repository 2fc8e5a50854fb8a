/*
 * Hands one piggy offer to each attached part, and keeps that offer and its delegate so that a
 * later press of the buy button can pass both to Buy. A second filling replaces what that press
 * would buy.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>The offer that breaks a piggy bank: has its parts show it, and buys it.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsPiggyOffer)]
public sealed class PiggyOfferContainerComponent : BaseLiveOpsPopupElementComponent<PiggyOfferContainerManifest, PiggyOfferContainerLayoutValue>
{
    /// <summary>
    /// Both stay null until the first filling, and OnBuyOfferUI passes them on as they are.
    /// </summary>
    PiggyOfferContainerLayoutValue? offer;
    ILiveOpsProcessDelegate? liveOpsProcessDelegate;

    public BasePiggyOfferContainerComponent[]? PiggyOfferContainerComponents { get; set; }

    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.PiggyOfferContainer;

    public void OnBuyOfferUI() => Buy(offer, liveOpsProcessDelegate).Forget();

    protected override void PopulateInternal(PiggyOfferContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
        (offer, liveOpsProcessDelegate) = (value, processDelegate);
        // A missing array counts as no parts.
        foreach (var part in PiggyOfferContainerComponents ?? []) part.Populate(value, processDelegate);
    }
}
