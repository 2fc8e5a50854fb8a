/*
 * Ties together a template's name and kind, the descriptions of its elements and, through
 * BundlesModel, its files for each platform. It only carries data, and the JsonProperty names are
 * its contract with the JSON.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Describes a template to those who fill it with campaigns.</summary>
public sealed class PopupManifest
{
    [JsonProperty("internal_name")]
    public string? Name { get; set; }

    [JsonProperty("type")]
    public ManifestCreativeType Type { get; set; }

    [JsonProperty("preview_image")]
    public string? PreviewFileName { get; set; }

    [JsonProperty("layout")]
    public BaseElementManifest[]? Layout { get; set; }

    [JsonProperty("bundles")]
    public BundlesModel? BundlesModel { get; set; }

    [JsonProperty("min_supported_version")]
    public string? MinSupportedVersion { get; set; }
}
