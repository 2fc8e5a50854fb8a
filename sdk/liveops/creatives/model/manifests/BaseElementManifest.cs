/*
 * Holds what the manifests of all kinds of element share; ContainerManifest adds a list of these,
 * so descriptions can nest.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Describes one element of a template.</summary>
public class BaseElementManifest
{
    [JsonProperty("internal_name")]
    public string? InternalName { get; set; }

    [JsonProperty("description")]
    public string? Description { get; set; }

    [JsonProperty("type")]
    public ElementTypeManifest Type { get; set; }
}
