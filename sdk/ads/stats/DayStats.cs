using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What happened on one day.</summary>
public sealed class DayStats : PeriodStats
{
    /// <summary>The day of the year, in UTC.</summary>
    [JsonProperty("day", Order = 2)]
    public int Day { get; set; } = -1;

    [JsonProperty("session_count", Order = 2)]
    public int SessionCount { get; set; }

    [JsonProperty("game_start_count", Order = 2)]
    public int GameStartCount { get; set; }
}
