namespace KestRune.LiveOps.CreativeContainers;

/// <summary>Gathers the creatives of piggy banks in pairs, the icon first, and fills the pairs in the order in which they were asked for.</summary>
public sealed class PiggyBankCreativeContainer : ICreativeContainer, ILiveOpsFilesInUse
{
    public const int PiggyCreativesAmount = 2;

    readonly List<LimitCreativeContainer> creativeContainers = [];

    public IReadOnlyList<LimitCreativeContainer> CreativeContainers => creativeContainers;

    public IReadOnlyList<Creative?> Creatives => [.. creativeContainers.SelectMany(pair => pair.Creatives)];

    LimitCreativeContainer? OldestOpen => creativeContainers.Find(pair => !pair.Full);

    /// <summary>The next pair, once it is full; an empty container when neither creative came.</summary>
    public async Task<CreativeContainer> GetPiggyCreativeContainer()
    {
        var pair = new LimitCreativeContainer(PiggyCreativesAmount);
        pair.Released += (_, released) => creativeContainers.Remove(released);
        creativeContainers.Add(pair);

        await pair.ContainerFullTaskCompletionSource.Task;
        if (!pair.HoldsNothing) return pair;
        creativeContainers.Remove(pair);
        return new CreativeContainer();
    }

    public void EnqueueCreative(Creative? creative)
    {
        if (OldestOpen is { } pair) pair.EnqueueCreative(creative);
        else creative?.Close();
    }

    public void ReleaseCreative(Creative creative)
    {
        foreach (var pair in creativeContainers.ToArray()) pair.ReleaseCreative(creative);
    }

    public void GiveUpOn(CreativeModel model) => OldestOpen?.GiveUpOn(model);

    public bool IsFileUsed(ILiveOpsFile file) => creativeContainers.Exists(pair => pair.IsFileUsed(file));
}
