namespace KestRune.LiveOps.CreativeContainers;

/// <summary>Holds creatives in the order of their arrival, and raises an event for each.</summary>
public class CreativeContainer : ICreativeContainer, ILiveOpsFilesInUse
{
    readonly List<Creative?> creatives = [];

    public event EventHandler<Creative?>? CreativeReceived;

    public IReadOnlyList<Creative?> Creatives => creatives;

    public virtual void EnqueueCreative(Creative? creative)
    {
        creatives.Add(creative);
        CreativeReceived?.Invoke(this, creative);
    }

    public virtual void ReleaseCreative(Creative creative) => creatives.Remove(creative);

    public virtual void GiveUpOn(CreativeModel model)
    {
        // Offers come unasked, so nobody waits for one.
    }

    public bool IsFileUsed(ILiveOpsFile file) => creatives.Exists(creative => creative?.LiveOpsFile == file);
}
