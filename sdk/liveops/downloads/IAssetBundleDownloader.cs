using Kestrune.LiveOps.AssetBundleDownloading;

namespace KestRune.LiveOps;

/// <summary>Fetches a bundle in two steps: first what its manifest says, then its content.</summary>
public interface IAssetBundleDownloader
{
    /// <summary>The name and hash of the first bundle that the manifest lists.</summary>
    Task<(string? Name, UInt128 Hash)> LoadAssetBundleInformationAsync(string manifestUrl);

    Task<AssetBundleRequest> DownloadAssetBundleAsync(string assetBundleUrl, UInt128 hash, string assetBundleName);
}
