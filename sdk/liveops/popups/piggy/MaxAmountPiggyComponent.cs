/*
 * Writes the bank's MaxAmount into a text through PiggyAmounts, with two decimals and a point in
 * every culture, so 5 shows as "5.00".
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>How much a piggy bank holds.</summary>
public sealed class MaxAmountPiggyComponent : BasePiggyBankContainerComponent
{
    public required IShowsText Text { get; set; }

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate) =>
        Text.Text = PiggyAmounts.Text(value.PiggyBankContainerLayoutValue.MaxAmount);
}
