using Engine;
using Kestrune.Analytics;

namespace KestRune.Analytics;

/// <summary>Sends a queue to the server in batches, oldest first, and each batch again and again until it is taken.</summary>
/// <param name="send">Fails unless the server has taken the whole batch.</param>
sealed class SendLoop(
    EventQueue events, Func<Task> initCall, Func<IAnalyticsConfigData> config, Func<List<Stat>, Task> send, Kestrune.Logging.ILogger logger)
{
    const int BatchSize = 50;
    const int RetryMilliseconds = 30_000;
    const string AdImpressionBannerName = "Ad_Impression_Banner";

    bool sendLoopIsActive;

    static GameClock Clock => RunningGame.Current.Clock;

    /// <summary>Sends at once what an earlier run has left.</summary>
    public void SendLeftovers()
    {
        if (!events.IsEmpty) Run(atOnce: true).Forget();
    }

    public void EnqueueStat(Stat stat)
    {
        // Banner impressions start no batch. They come all the time, and would keep the network busy in a game that nobody plays.
        if (events.Add(stat) && stat.Name != AdImpressionBannerName && !sendLoopIsActive) Run(atOnce: false).Forget();
    }

    /// <summary>How many milliseconds an event waits for others. The first ones go sooner, since many players leave soon.</summary>
    int BatchingDelay() => Clock.SinceStart.TotalMilliseconds < config().AnalyticsBatchingStartupDuration
        ? config().AnalyticsBatchingDelayStartup
        : config().AnalyticsBatchingDelay;

    /// <returns>The milliseconds that it took.</returns>
    async Task<long> WaitForInitCallCompletion()
    {
        var start = Clock.SinceStart;
        await initCall();
        return (long)(Clock.SinceStart - start).TotalMilliseconds;
    }

    async Task Run(bool atOnce)
    {
        sendLoopIsActive = true;
        try
        {
            if (!atOnce)
            {
                var waited = await WaitForInitCallCompletion();
                await Clock.Delay((int)Math.Max(BatchingDelay() - waited, 0));
            }

            while (!events.IsEmpty)
            {
                if (!await TrySendBatch()) await Clock.Delay(RetryMilliseconds);
            }
        }
        finally
        {
            sendLoopIsActive = false;
        }
    }

    async Task<bool> TrySendBatch()
    {
        var batch = events.Oldest(BatchSize);
        logger.Verbose?.Log($"Sending {batch.Count} events to server");
        try
        {
            await send(batch);
        }
        catch (Exception error)
        {
            logger.Verbose?.Log(error.Message);
            return false;
        }

        events.RemoveOldest(batch.Count);
        return true;
    }
}
