namespace KestRune.LiveOps.CreativeContainers;

/// <summary>Puts arriving creatives into the lasting ones of the latest list, and tells when all are whole.</summary>
public sealed class LastingCreativeContainer : ILastingCreativeContainer, ICreativeContainer, ILiveOpsFilesInUse
{
    LastingCreativesCollection? collection;

    public event EventHandler<List<LastingCreative>>? LastingCreativesPrepared;

    public event EventHandler<List<LastingCreative>>? LastingCreativesLoaded;

    public List<LastingCreative>? LastingCreatives => collection?.LastingCreatives;

    public IReadOnlyList<Creative?> Creatives => [.. LastingCreatives?.SelectMany(lasting => lasting.Delivered) ?? []];

    public void EnqueueLastingCreatives(IEnumerable<LastingCreativeModel>? models)
    {
        if (models == null) return;
        collection = new LastingCreativesCollection(models);
        CheckLoaded();
    }

    public void EnqueueCreative(Creative? creative)
    {
        if (creative == null) return;
        if (collection != null && (collection.SetCreative(creative) || collection.SetIcon(creative) || collection.SetShopCreative(creative)))
        {
            CheckLoaded();
        }
        else
        {
            // Nothing else will get this creative, so close it to free its pictures.
            creative.Close();
        }
    }

    public void ReleaseCreative(Creative creative) => collection?.ReleaseLastingCreative(creative);

    /// <summary>The list goes on without the lasting creative that lacks this part.</summary>
    public void GiveUpOn(CreativeModel model)
    {
        if (LastingCreatives?.Find(lasting => !lasting.IsLoaded() && lasting.Model.Creatives.Contains(model)) is not { } incomplete) return;
        LastingCreatives.Remove(incomplete);
        foreach (var creative in incomplete.Delivered) creative.Close();
        CheckLoaded();
    }

    public bool IsFileUsed(ILiveOpsFile file) => collection?.IsFileUsed(file) ?? false;

    void CheckLoaded()
    {
        if (collection?.IsLoaded() != true) return;
        var all = collection.LastingCreatives;
        LastingCreativesPrepared?.Invoke(this, all);
        LastingCreativesLoaded?.Invoke(this, all);
    }
}
