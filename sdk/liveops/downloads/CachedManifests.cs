using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What every manifest that was ever fetched said, by its address.</summary>
public sealed class CachedManifests
{
    [JsonProperty("cached_manifests", NullValueHandling = NullValueHandling.Ignore)]
    public Dictionary<string, ManifestCache?> CachedManifestsDictionary { get; } = [];
}
