/*
 * Carries one goal of an ObjectiveModel, with its own rewards and texts.
 */
using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A number to reach, and the reward for it.</summary>
public sealed class ObjectiveGoalModel
{
    /// <summary>
    /// The row of goals has settings of the same type; either can be null.
    /// </summary>
    [JsonProperty("objective_settings")]
    public ObjectiveSettingsModel? ObjectiveSettings { get; set; }

    [JsonProperty("target")]
    public int Target { get; set; }

    [JsonProperty("rewards")]
    public CachedItemContent[]? Rewards { get; set; }

    [JsonProperty("localisation_keys")]
    public LocalisationKey[]? LocalisationKeys { get; set; }
}
