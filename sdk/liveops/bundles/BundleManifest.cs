/*
 * Reads a downloaded manifest through BundleJson and hands back only its first entry, with the
 * hash parsed.
 */
using Kestrune.LiveOps.AssetBundleDownloading;
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Names bundles, each with the hash of its content.</summary>
sealed class BundleManifest
{
    [JsonProperty("bundles")]
    public Entry?[] Bundles { get; set; } = [];

    public static (string? Name, UInt128 Hash) FirstIn(AssetBundleRequest request)
    {
        // An empty list and a first entry of null both fail this pattern.
        if (BundleJson.Read<BundleManifest>(request).Bundles is not [{ } first, ..]) throw new BundleException(request.Url, "it lists no bundle");
        // Parse gives null for a missing hash as well as a malformed one.
        return (first.Name, BundleHash.Parse(first.Hash) ?? throw new BundleException(request.Url, "a hash has 32 hexadecimal digits"));
    }

    public sealed record Entry([property: JsonProperty("name")] string? Name, [property: JsonProperty("hash")] string? Hash);
}
