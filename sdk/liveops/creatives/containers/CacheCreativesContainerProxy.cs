/*
 * Wraps another container and keeps a saved list of models beside it: a creative's model is added
 * on arrival and taken out at its first Displayed event. Everything else passes straight through.
 */
using KestRune.LiveOps.CreativeContainers;

namespace KestRune.LiveOps;

/// <summary>Notes each creative from its arrival until it is shown, for an <see cref="UndisplayedCreativesTracker"/> in the next run.</summary>
public sealed class CacheCreativesContainerProxy(ICreativeContainer creativeContainer, IDataCache<CreativesCache> dataCache) : ICreativeContainer
{
    public IReadOnlyList<Creative?> Creatives => creativeContainer.Creatives;

    public void EnqueueCreative(Creative? creative)
    {
        if (creative != null)
        {
            Change(models => models.Add(creative.Model));
            creative.Displayed += OnDisplayed;
        }

        // Comes after the record and the subscription, since a listener of the inner container may
        // show the creative at once.
        creativeContainer.EnqueueCreative(creative);
    }

    public void ReleaseCreative(Creative creative) => creativeContainer.ReleaseCreative(creative);

    public void GiveUpOn(CreativeModel model) => creativeContainer.GiveUpOn(model);

    void OnDisplayed(object? sender, EventArgs args)
    {
        var creative = (Creative)sender!;
        creative.Displayed -= OnDisplayed;
        Change(models =>
        {
            // Looks up by id, as the loaded list may hold other objects than creative.Model; of
            // two entries with id 7, one goes.
            if (models.Find(model => model.Id == creative.Id) is { } shown) models.Remove(shown);
        });
    }

    void Change(Action<List<CreativeModel>> change)
    {
        var record = dataCache.LoadData() ?? new();
        change(record.CreativeModels);
        dataCache.CacheData(record);
    }
}
