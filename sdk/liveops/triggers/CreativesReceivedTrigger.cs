/*
 * Reports a batch of popups as one trigger, whose only argument is the array of their ids.
 */
namespace KestRune.LiveOps;

/// <summary>These popups have arrived.</summary>
public sealed class CreativesReceivedTrigger : BaseTrigger
{
    public const string TriggerKey = "creative_received";
    public const string CreativeIdId = "ids";

    public CreativesReceivedTrigger(int[] creativeIds)
        : base(TriggerKey, hasArguments: true) => Set(CreativeIdId, creativeIds);
}
