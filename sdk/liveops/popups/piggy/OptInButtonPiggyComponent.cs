namespace KestRune.LiveOps;

/// <summary>Shown for as long as the player has still to agree.</summary>
public sealed class OptInButtonPiggyComponent : BasePiggyBankContainerComponent
{
    protected override void PopulateInternal(OptInPiggyBankContainerLayoutValue value, ILiveOpsProcessDelegate processDelegate) =>
        ShowIf(value.OptInIsPending);
}
