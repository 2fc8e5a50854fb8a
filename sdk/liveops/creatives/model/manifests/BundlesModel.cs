using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The files that a template was built into.</summary>
public sealed class BundlesModel
{
    [JsonProperty("type")]
    public BundleType BundleType { get; set; }

    [JsonProperty("files")]
    public List<FileModel>? FileModels { get; set; }
}
