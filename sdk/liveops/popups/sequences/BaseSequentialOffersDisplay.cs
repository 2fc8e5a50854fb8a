using Engine;

namespace KestRune.LiveOps;

/// <summary>Lays out the offers of a sequence. Each must be filled through <see cref="PopulateOffer"/>, or its purchase is not counted.</summary>
public abstract class BaseSequentialOffersDisplay : Component
{
    public OfferBoughtLayoutInteractivity LayoutInteractivity { get; private set; } = null!;

    public ILiveOpsProcessDelegate LiveOpsProcessDelegate { get; private set; } = null!;

    public ITime Time { get; private set; } = null!;

    public IReadOnlyList<OfferContainerLayoutValue> Offers { get; private set; } = [];

    /// <summary>How many have been bought; it grows beyond the number of offers.</summary>
    public int CurrentPosition { get; protected set; }

    public void Populate(
        IReadOnlyList<OfferContainerLayoutValue> offers,
        int currentPosition,
        OfferBoughtLayoutInteractivity layoutInteractivity,
        ILiveOpsProcessDelegate processDelegate,
        ITime time)
    {
        (Offers, CurrentPosition) = (offers, currentPosition);
        (LayoutInteractivity, LiveOpsProcessDelegate, Time) = (layoutInteractivity, processDelegate, time);
    }

    public abstract void HandleOffers();

    protected void PopulateOffer(BaseSequentialOfferComponent sequentialOfferComponent, OfferContainerLayoutValue offer) =>
        sequentialOfferComponent.Populate(offer, LayoutInteractivity, LiveOpsProcessDelegate, Time);
}
