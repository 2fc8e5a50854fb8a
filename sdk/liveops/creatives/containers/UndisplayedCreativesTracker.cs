/*
 * Waits for the init request, sends a dismissed trigger for each model left in the cache, then
 * saves the emptied list so that the next run does not report them again.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Tells the server, once, of the creatives that the last run never showed.</summary>
public sealed class UndisplayedCreativesTracker(
    ILiveOpsLogger logger,
    ITriggersFacade triggersFacade,
    IDataCache<CreativesCache> dataCache,
    RequestToken initRequestToken)
{
    public void TrackUndisplayedCreatives() => TrackUndisplayedCreativesAsync().Forget();

    async Task TrackUndisplayedCreativesAsync()
    {
        await initRequestToken.Task;
        // From here to the save there is no await, so on one thread no other change to the cache
        // can slip in between and be overwritten.
        if (dataCache.LoadData() is not { } record) return;
        foreach (var model in record.CreativeModels)
        {
            logger.Log($"[KRNLiveOps][UndisplayedCreativesTracker] Track undisplayed creative {model.Id}.");
            triggersFacade.SendTrigger(new CreativeDismissedTrigger(model.Id));
        }

        record.CreativeModels.Clear();
        dataCache.CacheData(record);
    }
}
