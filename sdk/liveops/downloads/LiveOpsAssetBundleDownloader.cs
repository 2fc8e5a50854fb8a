/*
 * Fetches manifests and bundles through the same downloader method. The manifest comes first and
 * uncached, as the name and hash read from it are what the cached bundle request needs.
 */
using Kestrune.LiveOps.AssetBundleDownloading;

namespace KestRune.LiveOps;

/// <summary>Fetches manifests and bundles from the web.</summary>
public sealed class LiveOpsAssetBundleDownloader(AssetBundleDownloader assetBundleDownloader) : IAssetBundleDownloader
{
    /// <summary>
    /// No hash or name is known yet, hence the 0 and the empty name.
    /// </summary>
    public async Task<(string? Name, UInt128 Hash)> LoadAssetBundleInformationAsync(string manifestUrl) =>
        BundleManifest.FirstIn(await assetBundleDownloader.LoadAssetBundleAsyncInternal(manifestUrl, withCaching: false, 0, ""));

    public Task<AssetBundleRequest> DownloadAssetBundleAsync(string assetBundleUrl, UInt128 hash, string assetBundleName) =>
        assetBundleDownloader.LoadAssetBundleAsyncInternal(assetBundleUrl, withCaching: true, hash, assetBundleName);
}
