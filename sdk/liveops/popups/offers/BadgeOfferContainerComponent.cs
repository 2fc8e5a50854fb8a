using Engine;

namespace KestRune.LiveOps;

/// <summary>Says how much more a sale gives, and is hidden without one.</summary>
public sealed class BadgeOfferContainerComponent : BaseOfferContainerComponent
{
    public required IShowsText PercentText { get; set; }

    protected override void PopulateInternal(OfferContainerLayoutValue offer, ILiveOpsProcessDelegate processDelegate)
    {
        var percents = offer.MoreValuePercents;
        if (ShowIf(percents != null)) PercentText.Text = $"{percents - 100}%";
    }
}
