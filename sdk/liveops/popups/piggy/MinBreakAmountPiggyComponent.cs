using Engine;

namespace KestRune.LiveOps;

/// <summary>How much must be in a piggy bank before it can be broken.</summary>
public sealed class MinBreakAmountPiggyComponent : BasePiggyBankContainerComponent
{
    public required IShowsText Text { get; set; }

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate) =>
        Text.Text = PiggyAmounts.Text(value.PiggyBankContainerLayoutValue.MinAmount);
}
