/*
 * Wraps the addresses of a creative's bundle; BundleUrl is not null even when they are missing.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Where a creative's template is.</summary>
public sealed class DownloadFileModel
{
    [JsonProperty("asset_bundle")]
    public DownloadAssetBundleModel? DownloadAssetBundleModel { get; set; }

    internal string BundleUrl => DownloadAssetBundleModel?.AssetBundleUrl ?? "";
}
