using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The answer to the first call. Any of it may be missing.</summary>
public sealed class InitResponse : LiveOpsResponse
{
    [JsonProperty("events")]
    public EventModel[]? EventModels { get; set; }

    [JsonProperty("debug")]
    public DebugResponse? DebugResponse { get; set; }
}
