using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The first file of a model's bundle: it names the manifest, and brings what the server knows about the player.</summary>
public sealed class MLAdCheckConfig
{
    [JsonProperty("manifest_url")]
    public string? ManifestUrl { get; set; }

    [JsonProperty("user_data")]
    public Dictionary<string, object?>? UserData { get; set; }
}
