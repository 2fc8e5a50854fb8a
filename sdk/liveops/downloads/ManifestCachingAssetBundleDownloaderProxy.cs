/*
 * Answers questions about a manifest from a saved dictionary, keyed by the manifest's address, and
 * asks the wrapped downloader only when no usable entry is there. Requests for the bundles
 * themselves pass straight through.
 */
using Kestrune.LiveOps.AssetBundleDownloading;

namespace KestRune.LiveOps;

/// <summary>Asks for each manifest once in the life of an installation; a changed bundle needs a manifest at a new address.</summary>
public sealed class ManifestCachingAssetBundleDownloaderProxy(
    IAssetBundleDownloader assetBundleDownloader,
    ILiveOpsLogger logger,
    IDataCache<CachedManifests> manifestsDataCache) : IAssetBundleDownloader
{
    readonly CachedManifests cachedManifests = manifestsDataCache.LoadData() ?? new();

    public async Task<(string? Name, UInt128 Hash)> LoadAssetBundleInformationAsync(string manifestUrl)
    {
        var known = cachedManifests.CachedManifestsDictionary;
        // An entry whose hash text does not parse counts as missing, so it is fetched again and
        // overwritten.
        if (known.GetValueOrDefault(manifestUrl) is { } cached && BundleHash.Parse(cached.AssetBundleHash) is { } cachedHash)
        {
            logger.Log($"[KRNLiveOps][AssetBundles] Manifest loaded from cache {manifestUrl}");
            return (cached.AssetBundleName, cachedHash);
        }

        var (name, hash) = await assetBundleDownloader.LoadAssetBundleInformationAsync(manifestUrl);
        // Reached only when the download did not throw, so a failure stores nothing and the next
        // call asks again.
        known[manifestUrl] = new ManifestCache(name, BundleHash.Text(hash));
        manifestsDataCache.CacheData(cachedManifests);
        logger.Log($"[KRNLiveOps][AssetBundles] Manifest cached {manifestUrl}");
        return (name, hash);
    }

    public Task<AssetBundleRequest> DownloadAssetBundleAsync(string assetBundleUrl, UInt128 hash, string assetBundleName) =>
        assetBundleDownloader.DownloadAssetBundleAsync(assetBundleUrl, hash, assetBundleName);
}
