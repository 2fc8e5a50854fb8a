using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What an event tells the game alone: a JSON object, as text.</summary>
public sealed class ParametersModel
{
    [JsonConverter(typeof(ToStringConverter))]
    [JsonProperty("payload")]
    public string? Payload { get; set; }
}
