namespace KestRune.LiveOps;

/// <summary>Runs loads one after the other, so that each caller gets one that began after they asked.</summary>
public sealed class LastingCreativeLoaderQueue(ILastingCreativeLoader lastingCreativeLoader, ILiveOpsLogger logger) : ILastingCreativeLoader
{
    readonly Turns turns = new();

    public event EventHandler? LastingCreativeModelsAvailable
    {
        add => lastingCreativeLoader.LastingCreativeModelsAvailable += value;
        remove => lastingCreativeLoader.LastingCreativeModelsAvailable -= value;
    }

    public async Task<List<LastingCreative>> LoadLastingCreatives()
    {
        try
        {
            return await turns.Take(lastingCreativeLoader.LoadLastingCreatives);
        }
        catch (Exception error)
        {
            logger.LogError($"[KRNLiveOps][LastingCreative] Error processing task: {error.Message}");
            throw;
        }
    }
}
