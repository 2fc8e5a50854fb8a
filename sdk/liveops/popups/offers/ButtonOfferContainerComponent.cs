using Engine;

namespace KestRune.LiveOps;

/// <summary>Lets the button of an offer that is paid with a video be pressed only while there is one.</summary>
public sealed class ButtonOfferContainerComponent : BaseOfferContainerComponent
{
    ILiveOpsProcessDelegate liveOpsProcessDelegate = null!;
    bool ads;

    public required Button Button { get; init; }

    /// <summary>An offer of a sequence is locked until its turn.</summary>
    bool Locked => Object.GetAbove<SequentialOfferTile>() is { Locked: true };

    protected override void PopulateInternal(OfferContainerLayoutValue offer, ILiveOpsProcessDelegate processDelegate) =>
        (liveOpsProcessDelegate, ads) = (processDelegate, offer.PriceType == PriceType.Ads);

    protected override void OnUpdate()
    {
        if (ads) Button.Interactable = liveOpsProcessDelegate.HasCachedRewardedVideo && !Locked;
    }
}
