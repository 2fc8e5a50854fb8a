/*
 * Counts entries as they arrive, completes its task when the limit is reached, and raises Released
 * once it is full and its last creative has gone.
 */
using Engine;

namespace KestRune.LiveOps.CreativeContainers;

/// <summary>Waits for a set number of entries, and has done its work when their creatives are closed.</summary>
public sealed class LimitCreativeContainer(int creativesLimit) : CreativeContainer
{
    int actualCreativesAmount;

    public event EventHandler<LimitCreativeContainer>? Released;

    public Completion<bool> ContainerFullTaskCompletionSource { get; } = new();

    /// <summary>
    /// Empty entries count and releases subtract nothing: with a limit of 2, one creative and one
    /// null fill it for good.
    /// </summary>
    public bool Full => actualCreativesAmount == creativesLimit;

    internal bool HoldsNothing => Creatives.All(creative => creative == null);

    public override void EnqueueCreative(Creative? creative)
    {
        actualCreativesAmount++;
        // The entry is stored before the task completes, so whoever awaits it finds the container
        // filled.
        base.EnqueueCreative(creative);
        if (Full) ContainerFullTaskCompletionSource.Complete(true);
    }

    public override void ReleaseCreative(Creative creative)
    {
        base.ReleaseCreative(creative);
        if (Full && HoldsNothing) Released?.Invoke(this, this);
    }

    public override void GiveUpOn(CreativeModel model) => EnqueueCreative(null);
}
