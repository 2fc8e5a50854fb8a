using Engine;

namespace KestRune.LiveOps;

/// <summary>What breaking a piggy bank is worth: the price, and what was saved on top.</summary>
public sealed class CurrentRewardPiggyComponent : BasePiggyOfferContainerComponent
{
    public required IShowsText Text { get; set; }

    protected override void PopulateInternal(PiggyOfferContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate)
    {
        var sale = value.Sale ?? throw new InvalidDataException("The piggy bank's offer has no sale.");
        Text.Text = PiggyAmounts.Text(PriceOf(value) + sale.ExtraAmount);
    }
}
