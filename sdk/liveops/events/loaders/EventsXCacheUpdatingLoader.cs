/*
 * Passes a load on to the next link and checks whether the server was reached. If not, the caller
 * still gets its events, while a single background loop repeats the events request until the
 * monitor reports access.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>After a call that did not reach the server, goes on asking behind the scenes until the kept events are fresh.</summary>
public sealed class EventsXCacheUpdatingLoader(
    IServerAccessMonitor serverAccessMonitor,
    IRequestHandler eventsRequestHandler,
    ILiveOpsLogger logger) : BaseEventsXLoader
{
    const int DelayBetweenCalls = 1000;

    bool eventsXCacheUpdating;

    public override async Task<EventsCurrentResponse?> LoadDataAsync()
    {
        // Started before the load and awaited after it, as in the loop below, so that the check is
        // pending while the call runs.
        var accessed = serverAccessMonitor.CheckServerAccessAsync();
        var events = await base.LoadDataAsync();
        if (await accessed) return events;

        logger.Log("[KRNLiveOps][Events] Server is not accessed.");
        StartEventsXCacheUpdatingAsync().Forget();
        return events;
    }

    async Task StartEventsXCacheUpdatingAsync()
    {
        if (eventsXCacheUpdating)
        {
            RunningGame.Current.Journal.Info("[KRNLiveOps][Events] eventsXCacheUpdating is already started.");
            return;
        }

        logger.Log("[KRNLiveOps][Events] Start eventsXCacheUpdating.");
        // Set before the first await, so that another failed load starts no second loop.
        eventsXCacheUpdating = true;
        try
        {
            Task<bool> accessed;
            do
            {
                await RunningGame.Current.Clock.Delay(DelayBetweenCalls);
                accessed = serverAccessMonitor.CheckServerAccessAsync();
                await eventsRequestHandler.InvokeAsync();
            }
            while (!await accessed);

            logger.Log("[KRNLiveOps][Events] Stop eventsXCacheUpdating.");
        }
        finally
        {
            // Cleared even when a call throws; otherwise no later load could start the loop again.
            eventsXCacheUpdating = false;
        }
    }
}
