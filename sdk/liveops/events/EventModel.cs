using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>One live event.</summary>
public sealed class EventModel
{
    [JsonProperty("event_id")]
    public int Id { get; set; }
}
