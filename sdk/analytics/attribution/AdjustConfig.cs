using Newtonsoft.Json;

namespace KestRune.Attribution;

/// <summary>The packaged settings with which Adjust is started.</summary>
public sealed class AdjustConfig
{
    [JsonProperty("iosAppToken")]
    public string? IosAppToken { get; init; }

    [JsonProperty("androidAppToken")]
    public string? AndroidAppToken { get; init; }

    [JsonProperty("facebookAppId")]
    public string? FacebookAppId { get; init; }

    [JsonProperty("defaultTracker")]
    public string? DefaultTracker { get; init; }

    [JsonProperty("enableSandboxEnvironment")]
    public bool EnableSandboxEnvironment { get; init; }

    [JsonProperty("enableVerboseLogs")]
    public bool EnableVerboseLogs { get; init; }

    /// <summary>The game calls itself an Android one everywhere. Without a token Adjust is not started.</summary>
    [JsonIgnore]
    public string? AppToken => AndroidAppToken;
}
