using Newtonsoft.Json;

namespace KestRune;

/// <summary>Says which files came with the game, so that nobody has to fetch them.</summary>
public sealed class FileDownloaderSettings
{
    /// <summary>The packaged file for each address, as "resources://name".</summary>
    [JsonProperty("predownloaded")]
    public Dictionary<string, string> Predownloaded { get; private set; } = [];
}
