/*
 * Pairs the common type and name with a typed value; ElementLayoutConverter chooses T from the
 * JSON's "type".
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An element with a value.</summary>
public sealed class ElementLayout<T> : IElementLayout
{
    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("internal_name")]
    public string? InternalName { get; set; }

    [JsonProperty("value")]
    public T Value { get; set; } = default!;
}
