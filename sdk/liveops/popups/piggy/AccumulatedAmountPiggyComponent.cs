/*
 * Takes the amount from the piggy-bank value nested in the opt-in value, and leaves its formatting
 * to PiggyAmounts.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>How much is in a piggy bank.</summary>
public sealed class AccumulatedAmountPiggyComponent : BasePiggyBankContainerComponent
{
    public required IShowsText Text { get; set; }

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate) =>
        Text.Text = PiggyAmounts.Text(value.PiggyBankContainerLayoutValue.AccumulatedAmount);
}
