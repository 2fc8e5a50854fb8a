using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The addresses of a bundle and of the manifest with its hash.</summary>
public sealed class DownloadAssetBundleModel
{
    [JsonProperty("manifest_url")]
    public string? AssetBundleManifestUrl { get; set; }

    [JsonProperty("url")]
    public string? AssetBundleUrl { get; set; }
}
