using Newtonsoft.Json;

namespace KestRune;

/// <summary>Says which files came with the game, so that they need not be fetched.</summary>
public sealed class FileDownloaderSettings
{
    /// <summary>The packaged file for each address, as "resources://name".</summary>
    [JsonProperty("predownloaded")]
    public Dictionary<string, string> Predownloaded { get; private set; } = [];
}
