/*
 * Builds a lasting creative per model and routes each arriving creative to the part it was made
 * for. The three setters share Set, which reports whether an owner was found, so a caller can try
 * them in turn.
 */
namespace KestRune.LiveOps.CreativeContainers;

/// <summary>One lasting creative for each model of a list. A creative belongs where its very model came from.</summary>
public sealed class LastingCreativesCollection(IEnumerable<LastingCreativeModel> models) : ILastingCreativesCollection, ILiveOpsFilesInUse
{
    public List<LastingCreative> LastingCreatives { get; } = [.. models.Select(model => new LastingCreative(model))];

    public bool SetCreative(Creative creative) => Set(creative, model => model.CreativeModel, lasting => lasting.SetCreative(creative));

    public bool SetIcon(Creative creative) => Set(creative, model => model.IconCreativeModel, lasting => lasting.SetIcon(creative));

    public bool SetShopCreative(Creative creative) =>
        Set(creative, model => model.ShopCreativeModel, lasting => lasting.SetShopCreative(creative));

    /// <summary>
    /// True for an empty list as well, so a list without entries counts as loaded at once.
    /// </summary>
    public bool IsLoaded() => LastingCreatives.TrueForAll(lasting => lasting.IsLoaded());

    public void ReleaseLastingCreative(Creative creative) => LastingCreatives.RemoveAll(lasting => lasting.Delivered.Contains(creative));

    public bool IsFileUsed(ILiveOpsFile file) =>
        LastingCreatives.SelectMany(lasting => lasting.Delivered).Any(creative => creative.LiveOpsFile == file);

    bool Set(Creative creative, Func<LastingCreativeModel, CreativeModel?> part, Action<LastingCreative> put)
    {
        // The id is not enough, because IdLastingCreativeModelCompiler gives all parts the same
        // one: with id 12, an icon fails the test in SetCreative and passes in SetIcon.
        var owner = LastingCreatives.Find(lasting => (int)lasting.Id == creative.Id && part(lasting.Model) == creative.Model);
        if (owner != null) put(owner);
        return owner != null;
    }
}
