using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>An event's parameters, which only the game understands: a JSON object, as text.</summary>
public sealed class ParametersModel
{
    [JsonConverter(typeof(ToStringConverter))]
    [JsonProperty("payload")]
    public string? Payload { get; set; }
}
