using KestRune;
using Newtonsoft.Json;

namespace Kestrune.Notices;

/// <summary>Something that every player has to be told once.</summary>
[StandsForItself]
public sealed class NoticeEntry
{
    [JsonProperty("id")]
    public int Id { get; set; }

    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("data")]
    public Dictionary<string, object?>? Data { get; set; }
}
