using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One live event. Its times, and those of its activities, are in the server's own unit.</summary>
[Documentation(DocumentationSection.Events)]
[JsonObject(MemberSerialization.OptIn)]
[StandsForItself]
public sealed class EventModel
{
    [JsonProperty("event_id")]
    public int Id { get; set; }

    [JsonProperty("start_at")]
    public long StartAt { get; set; }

    [JsonProperty("end_at")]
    public long? EndAt { get; set; }

    [JsonProperty("type_key")]
    public string? TypeKey { get; set; }

    [JsonProperty("parameters")]
    public ParametersModel? ParametersModel { get; set; }

    /// <summary>Those of a kind that this client knows.</summary>
    public ActivityModel[] Activities => [.. EventActivityModels?.Where(activity => activity is { Type: not ActivityType.None }) ?? []];

    [JsonProperty("activities")]
    ActivityModel[]? EventActivityModels { get; set; }
}
