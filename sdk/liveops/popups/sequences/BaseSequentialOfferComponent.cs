/*
 * Wraps an offer popup so that a purchase inside it is heard twice: first by the display through
 * OnOfferBought, then by the sequence through the interactivity given to Populate. Subclasses
 * decide what enabling and disabling an offer does.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>One offer within a sequence.</summary>
public abstract class BaseSequentialOfferComponent : Component
{
    OfferBoughtLayoutInteractivity layoutInteractivity = null!;

    public event EventHandler<BaseSequentialOfferComponent>? OnOfferBought;

    public required LiveOpsOfferContainerPopupComponent LiveOpsOfferContainerPopupComponent { get; set; }

    public OfferContainerLayoutValue? Offer { get; private set; }

    public void Populate(
        OfferContainerLayoutValue offer, OfferBoughtLayoutInteractivity layoutInteractivity, ILiveOpsProcessDelegate processDelegate, ITime time)
    {
        this.layoutInteractivity = layoutInteractivity;
        Offer = offer;
        // An interceptor of its own lets this component name itself as the one bought before the
        // purchase is passed on.
        var own = new OfferBoughtLayoutInteractivity();
        own.OnOfferBought += LayoutInteractivityOnOnOfferBought;
        LiveOpsOfferContainerPopupComponent.Populate(new ElementLayout<OfferContainerLayoutValue> { Value = offer }, own, processDelegate, time);
    }

    public abstract void EnableOffer();

    public abstract void DisableOffer();

    void LayoutInteractivityOnOnOfferBought(object? sender, EventArgs args)
    {
        // An exception from a listener here would keep the purchase from reaching the sequence on
        // the next line.
        OnOfferBought?.Invoke(this, this);
        layoutInteractivity.Interact("", ElementTypeManifest.OfferContainer);
    }
}
