/*
 * Carries a whole bundle to TemplateBuilder.Build, which puts Type on the popup component of the
 * root and builds the tree under Template.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A bundle as it is written; docs/bundles.md describes it.</summary>
sealed class BundleDocument
{
    [JsonProperty("format")]
    public int Format { get; set; }

    [JsonProperty("type")]
    public ManifestCreativeType Type { get; set; }

    [JsonProperty("pictures")]
    public Dictionary<string, byte[]?> Pictures { get; set; } = [];

    [JsonProperty("template", Required = Required.Always)]
    public BundleObject Template { get; set; } = null!;
}
