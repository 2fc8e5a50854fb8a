using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>Where a button leads; the game decides what that means.</summary>
public sealed class AppLinkButtonLayoutValue
{
    [JsonProperty("app_link")]
    public string? AppLink { get; set; }
}
