using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An element without a value, or of a type that only a newer client knows.</summary>
public sealed class FallbackElementLayout : IElementLayout
{
    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("internal_name")]
    public string? InternalName { get; set; }
}
