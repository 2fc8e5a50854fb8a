namespace KestRune.LiveOps;

/// <summary>The player agreed to save in a piggy bank.</summary>
public sealed class PiggyOptInTrigger : BaseTrigger
{
    public PiggyOptInTrigger(int id)
        : base("piggy_opt_in", hasArguments: true) => Set("id", id);
}
