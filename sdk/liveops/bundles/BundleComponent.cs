/*
 * Holds one component's settings as read from JSON; TemplateComponents chooses what to make from
 * Type and checks the values it uses.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One component of a template's object, as it is written.</summary>
sealed class BundleComponent
{
    [JsonProperty("type")]
    public string Type { get; set; } = "";

    [JsonProperty("internal_name")]
    public string InternalName { get; set; } = "";

    [JsonProperty("description")]
    public string Description { get; set; } = "";

    [JsonProperty("from")]
    public float? From { get; set; }

    /// <summary>
    /// Left out, it becomes the largest value the component allows: 1 for "piggy_fill", 100 for
    /// "piggy_stage".
    /// </summary>
    [JsonProperty("to")]
    public float? To { get; set; }

    [JsonProperty("shown")]
    public int Shown { get; set; } = 3;

    [JsonProperty("suffixes")]
    public string[]? Suffixes { get; set; }

    [JsonProperty("on_end")]
    public string? OnEnd { get; set; }
}
