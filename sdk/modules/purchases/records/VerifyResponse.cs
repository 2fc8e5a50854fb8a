using KestRune.Rewards;
using Newtonsoft.Json;

namespace KestRune.IAP;

/// <summary>The game server's verdict on a purchase.</summary>
public sealed class VerifyResponse
{
    [JsonProperty("rewards")]
    public List<UserReward>? Rewards { get; set; }

    /// <summary>A test purchase, for which nobody paid.</summary>
    [JsonProperty("sandbox")]
    public bool Sandbox { get; set; }
}
