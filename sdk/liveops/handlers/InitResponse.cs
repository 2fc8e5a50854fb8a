using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The answer to the first call, without which there is no shop. Any of it may be missing, and what cannot be read is left out.</summary>
public sealed class InitResponse : LiveOpsResponse
{
    [JsonProperty("catalog")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public override Shop? Shop { get; set; }

    [JsonProperty("events")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public EventModel[]? EventModels { get; set; }

    [JsonProperty("debug")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public DebugResponse? DebugResponse { get; set; }
}
