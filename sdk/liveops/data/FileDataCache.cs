namespace KestRune.LiveOps;

/// <summary>Keeps one record in a JSON file. The log names only its type, since records carry tokens.</summary>
public sealed class FileDataCache<T>(ILiveOpsLogger logger, string fileCachePath) : IDataCache<T>
{
    public T? LoadData()
    {
        var data = JSON.DeserializeFromFile<T>(fileCachePath, default);
        logger.Log($"[KRNLiveOps][Files] Load data from cache {data?.GetType().Name} to {fileCachePath}.");
        return data;
    }

    public void CacheData(T? data)
    {
        logger.Log($"[KRNLiveOps][Files] Cache data {data?.GetType().Name} to {fileCachePath}.");
        JSON.SerializeToFile(fileCachePath, data, logger);
    }
}
