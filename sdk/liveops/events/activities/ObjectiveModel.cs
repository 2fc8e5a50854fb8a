using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>A row of goals, with a reward for all of them.</summary>
[Documentation(DocumentationSection.EventsObjective)]
public sealed class ObjectiveModel
{
    [JsonProperty("id")]
    public int Id { get; set; }

    [JsonProperty("rewards")]
    public CachedItemContent[]? Rewards { get; set; }

    [JsonProperty("objective_goals")]
    public ObjectiveGoalModel[]? ObjectiveGoals { get; set; }

    [JsonProperty("objective_settings")]
    public ObjectiveSettingsModel? ObjectiveSettings { get; set; }
}
