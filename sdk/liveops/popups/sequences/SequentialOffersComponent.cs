/*
 * Connects a sequence's layout value to the display that draws it. A purchase travels from an
 * offer to the interceptor made here, whose event then calls Interact on this element.
 */
namespace KestRune.LiveOps;

/// <summary>A sequence of offers: has a display show them, and reports each purchase.</summary>
[TechArtistDocumentation(DocumentationSection.TechArtistsSequentialOffers)]
public sealed class SequentialOffersComponent : BaseLiveOpsPopupElementComponent<SequentialOffersManifest, SequentialOffersLayoutValue>
{
    public required BaseSequentialOffersDisplay SequentialOffersDisplay { get; set; }

    public override ElementTypeManifest ElementTypeManifest => ElementTypeManifest.SequentialOffers;

    protected override void PopulateInternal(SequentialOffersLayoutValue value, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
        // Made anew for each filling, so handlers do not pile up on one interceptor.
        var purchases = new OfferBoughtLayoutInteractivity();
        purchases.OnOfferBought += LayoutInteractivityOnOnOfferBought;
        // Populate only stores the values that HandleOffers works from, so it has to come first.
        SequentialOffersDisplay.Populate(value.Offers, (int)value.CurrentOfferPosition, purchases, processDelegate, time);
        SequentialOffersDisplay.HandleOffers();
    }

    void LayoutInteractivityOnOnOfferBought(object? sender, EventArgs args) => Interact();
}
