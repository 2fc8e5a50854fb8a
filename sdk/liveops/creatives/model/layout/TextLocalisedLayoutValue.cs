using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Names one of the game's texts.</summary>
public sealed class TextLocalisedLayoutValue
{
    /// <summary>One that the game does not know is shown itself.</summary>
    [JsonProperty("text_key")]
    public string? TextKey { get; private set => field = TextLayoutValue.Cut(value); }
}
