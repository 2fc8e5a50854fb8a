using Newtonsoft.Json;

namespace KestRune.Models;

/// <summary>The chapters of a game that is played in levels, and where the levels can be fetched.</summary>
public sealed class ChaptersConfig<T>
{
    [JsonProperty("chapters")]
    public List<Chapter<T>>? Chapters { get; set; }

    [JsonProperty("levels")]
    public List<LevelPack>? LevelPacks { get; set; }
}
