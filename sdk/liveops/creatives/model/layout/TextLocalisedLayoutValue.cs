using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Names one of the game's texts.</summary>
public sealed class TextLocalisedLayoutValue
{
    [JsonProperty("text_key")]
    public string? TextKey { get; private set; }
}
