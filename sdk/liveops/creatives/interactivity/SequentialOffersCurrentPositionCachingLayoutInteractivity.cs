namespace KestRune.LiveOps;

/// <summary>Keeps the count of a creative's sequence for later answers and later runs.</summary>
public sealed class SequentialOffersCurrentPositionCachingLayoutInteractivity(
    CreativeModel creativeModel,
    IDataCache<SequentialOffersCurrentPositionsData> cache,
    ILiveOpsLogger logger) : ILayoutInteractivity
{
    public void Interact(string name, ElementTypeManifest kind)
    {
        if (kind != ElementTypeManifest.SequentialOffers) return;

        // The first purchase on this machine goes on from where the server had the player.
        var shown = creativeModel.Elements<SequentialOffersLayoutValue>().FirstOrDefault(sequence => sequence.InternalName == name);
        var data = cache.LoadData() ?? new();
        var count = data.CurrentPositions.GetValueOrDefault(creativeModel.Id, shown?.Value.CurrentOfferPosition ?? 0) + 1;
        data.CurrentPositions[creativeModel.Id] = count;
        logger.Log($"[KRNLiveOps][SequentialOffer] Save current position for creative {creativeModel.Id} - {count}");
        cache.CacheData(data);
    }
}
