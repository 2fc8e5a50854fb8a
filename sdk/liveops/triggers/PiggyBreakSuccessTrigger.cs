namespace KestRune.LiveOps;

/// <summary>The player broke a piggy bank.</summary>
public sealed class PiggyBreakSuccessTrigger : BaseTrigger
{
    public PiggyBreakSuccessTrigger(int id)
        : base("piggy_break_success", hasArguments: true) => Set("id", id);
}
