namespace KestRune.LiveOps;

/// <summary>These popups have arrived.</summary>
public sealed class CreativesReceivedTrigger : BaseTrigger
{
    public CreativesReceivedTrigger(int[] creativeIds)
        : base("creative_received", hasArguments: true) => Set("ids", creativeIds);
}
