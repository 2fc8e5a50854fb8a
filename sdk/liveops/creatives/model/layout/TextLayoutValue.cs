using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Words that are shown as they are, up to a limit.</summary>
public sealed class TextLayoutValue
{
    [JsonProperty("text")]
    public string? Text { get; set => field = Cut(value); }

    /// <summary>Every label of a template can show the same text, so a layout's may be no longer than a bundle's.</summary>
    internal static string? Cut(string? text)
    {
        const int Longest = TemplateBuilder.LongestText;
        return text?.Length > Longest ? text[..(char.IsLowSurrogate(text[Longest]) ? Longest - 1 : Longest)] : text;
    }
}
