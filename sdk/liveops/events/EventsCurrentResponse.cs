using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>The live events that the player takes part in.</summary>
public sealed class EventsCurrentResponse
{
    [JsonProperty("events")]
    public EventModel[]? Events { get; set; }
}
