using Engine;

namespace KestRune.LiveOps;

/// <summary>The button that breaks a piggy bank: hidden until the player has agreed, and usable once enough is in it.</summary>
public sealed class ButtonPiggyBankComponent : BasePiggyBankContainerComponent
{
    public required Selectable Selectable { get; set; }

    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate)
    {
        var pot = value.PiggyBankContainerLayoutValue;
        if (ShowIf(!value.OptInIsPending)) Selectable.Interactable = pot.AccumulatedAmount >= pot.MinAmount;
    }
}
