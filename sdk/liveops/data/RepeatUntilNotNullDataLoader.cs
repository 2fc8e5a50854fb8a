/*
 * Wraps a loader so that its null results lead to another try after a delay, while exceptions pass
 * straight to the caller.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Asks another loader until it has something, or the game ends.</summary>
public sealed class RepeatUntilNotNullDataLoader<T>(IDataLoader<T> dataLoader, ILiveOpsLogger logger) : IDataLoader<T>
{
    const int DelayBetweenRetries = 1000;

    public async Task<T?> LoadDataAsync()
    {
        // Asks at least once, and looks for the end of the game only after a delay.
        do
        {
            if (await dataLoader.LoadDataAsync() is { } data) return data;
            logger.Log($"[KRNLiveOps][Data] Result data is null, retrying to load with delay {DelayBetweenRetries}ms.");
            await RunningGame.Current.Clock.Delay(DelayBetweenRetries);
        }
        while (!RunningGame.Current.WantsToQuit);

        return default;
    }
}
