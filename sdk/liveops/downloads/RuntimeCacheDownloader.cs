namespace KestRune.LiveOps;

/// <summary>Gives all creatives that name the same address one file, until the last of them has unloaded it.</summary>
public sealed class RuntimeCacheDownloader(ILiveOpsFileDownloader liveOpsFileDownloader, ILiveOpsLogger logger, ILiveOpsFilesInUse liveOpsFilesInUse)
    : ILiveOpsFileDownloader, ILiveOpsFileCache
{
    // A file keeps its bundle in memory, and a server can name one bundle by any number of addresses.
    const int MostFiles = 32;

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
        if (cache.Count >= MostFiles) DropUnused();
        if (cache.Count >= MostFiles) throw new BundleException(url, $"the creatives hold {MostFiles} bundles already");
        if (await liveOpsFileDownloader.DownloadFileAsync(model) is not { } file) return null;
        logger.Log($"[KRNLiveOps][Files] Create cache ({url})");
        return cache[url] = new CachedLiveOpsFile(file, liveOpsFilesInUse, this);
    }

    public void RemoveCache(ILiveOpsFile file)
    {
        if (cache.SingleOrDefault(entry => entry.Value == file).Key is not { } url) return;
        logger.Log($"[KRNLiveOps][Files] Remove cache ({url})");
        cache.Remove(url);
    }

    // Nobody unloads the file of a creative that was closed without being shown.
    void DropUnused()
    {
        foreach (var file in cache.Values.Where(file => !file.Loaded && !liveOpsFilesInUse.IsFileUsed(file)).ToList()) RemoveCache(file);
    }
}
