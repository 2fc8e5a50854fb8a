using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What one manifest said.</summary>
public sealed record ManifestCache(
    [property: JsonProperty("asset_bundle_name")] string? AssetBundleName,
    [property: JsonProperty("asset_bundle_hash")] string? AssetBundleHash);
