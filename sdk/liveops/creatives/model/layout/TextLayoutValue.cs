using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Words that are shown as they are.</summary>
public sealed class TextLayoutValue
{
    [JsonProperty("text")]
    public string? Text { get; set; }
}
