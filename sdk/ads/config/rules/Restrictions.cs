/*
 * Joins three kinds of rule that are set independently; one that the server leaves out stays null,
 * so each needs its own check.
 */
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The rules of a placement.</summary>
public sealed class Restrictions
{
    [JsonProperty("newcomers_restrictions")]
    public NewcomersRestriction? NewcomersRestrictions { get; set; }

    [JsonProperty("ad_frequency_restrictions")]
    public FrequencyRestrictions? FrequencyRestrictions { get; set; }

    [JsonProperty("impression_restrictions")]
    public ImpressionRestrictions? ImpressionRestrictions { get; set; }
}
