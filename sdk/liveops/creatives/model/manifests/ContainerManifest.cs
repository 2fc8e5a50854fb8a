using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Describes an element that holds others.</summary>
public sealed class ContainerManifest : BaseElementManifest
{
    [JsonProperty("components", Order = 1)]
    public List<BaseElementManifest> Components { get; set; } = [];
}
