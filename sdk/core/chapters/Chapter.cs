/*
 * Holds one chapter as Newtonsoft.Json reads it from the list in ChaptersConfig, with T as the
 * type of the chapter's own settings.
 */
using KestRune.Rewards;
using Newtonsoft.Json;

namespace KestRune.Models;

/// <summary>A stretch of levels with a look and rewards of its own.</summary>
public sealed class Chapter<T>
{
    [JsonProperty("id")]
    public int Id { get; set; }

    [JsonProperty("levels_number")]
    public int LevelsCount { get; set; }

    [JsonProperty("name")]
    public string? Name { get; set; }

    [JsonProperty("name_translation_key")]
    public string? NameTranslationKey { get; set; }

    [JsonProperty("ui_theme")]
    public string? UITheme { get; set; }

    [JsonProperty("rewards")]
    public List<Reward>? Rewards { get; set; }

    [JsonProperty("config")]
    public T? Config { get; set; }

    /// <summary>
    /// Worked out from Rewards, so it stays out of the JSON; a missing list and an empty one both
    /// give false.
    /// </summary>
    [JsonIgnore]
    public bool HasRewards => Rewards is { Count: > 0 };
}
