using System.Globalization;
using Newtonsoft.Json;

namespace Engine;

/// <summary>A language that the game has texts for.</summary>
public sealed class Language
{
    CultureInfo? culture;

    /// <summary>Its English name, such as "Spanish (Mexico)".</summary>
    [JsonProperty("name")]
    public required string Name { get; init; }

    /// <summary>"es", "es-MX" … and the name of its file of texts.</summary>
    [JsonProperty("code")]
    public required string Code { get; init; }

    /// <summary>Whether the player can choose it.</summary>
    [JsonProperty("enabled")]
    public bool Enabled { get; set; } = true;

    /// <summary>How it writes dates and numbers.</summary>
    [JsonIgnore]
    public CultureInfo Culture => culture ??= CultureInfo.GetCultureInfo(Code);
}
