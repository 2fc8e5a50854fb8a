namespace KestRune.LiveOps;

/// <summary>A popup was thrown away unseen.</summary>
public sealed class CreativeDismissedTrigger : BaseTrigger
{
    public CreativeDismissedTrigger(int creativeId)
        : base("creative_dismissed", hasArguments: true) => Set("id", creativeId);
}
