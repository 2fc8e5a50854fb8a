/*
 * Names, for one platform, a template's file and the manifest that goes with it; BundlesModel
 * holds a list of these.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A template's two files for one system.</summary>
public sealed class FileModel
{
    [JsonProperty("platform")]
    public FilePlatformType FilePlatformType { get; set; }

    [JsonProperty("file_name")]
    public string? FileName { get; set; }

    [JsonProperty("manifest_file_name")]
    public string? ManifestFileName { get; set; }
}
