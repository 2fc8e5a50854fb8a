namespace KestRune.LiveOps;

/// <summary>Gives all creatives that name the same address one file, until the last of them has unloaded it.</summary>
public sealed class RuntimeCacheDownloader(ILiveOpsFileDownloader liveOpsFileDownloader, ILiveOpsLogger logger, ILiveOpsFilesInUse liveOpsFilesInUse)
    : ILiveOpsFileDownloader, ILiveOpsFileCache
{
    readonly Dictionary<string, ILiveOpsFile> cache = [];

    public IReadOnlyDictionary<string, ILiveOpsFile> Cache => cache;

    public async Task<ILiveOpsFile?> DownloadFileAsync(DownloadFileModel model)
    {
        var url = model.BundleUrl;
        if (cache.TryGetValue(url, out var cached))
        {
            logger.Log($"[KRNLiveOps][Files] Load cache ({url})");
            return cached;
        }

        logger.Log($"[KRNLiveOps][Files] Not found cache ({url})");
        if (await liveOpsFileDownloader.DownloadFileAsync(model) is not { } file) return null;
        logger.Log($"[KRNLiveOps][Files] Create cache ({url})");
        return cache[url] = new CachedLiveOpsFile(file, liveOpsFilesInUse, this);
    }

    public void RemoveCache(ILiveOpsFile file)
    {
        var url = cache.Single(entry => entry.Value == file).Key;
        logger.Log($"[KRNLiveOps][Files] Remove cache ({url})");
        cache.Remove(url);
    }
}
