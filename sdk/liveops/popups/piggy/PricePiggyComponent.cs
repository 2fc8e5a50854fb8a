using Engine;

namespace KestRune.LiveOps;

/// <summary>What it costs to break a piggy bank.</summary>
public sealed class PricePiggyComponent : BasePiggyOfferContainerComponent
{
    public required IShowsText Text { get; set; }

    protected override void PopulateInternal(PiggyOfferContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate) =>
        Text.Text = PiggyAmounts.Text(PriceOf(value));
}
