using KestRune.Rewards;
using Newtonsoft.Json;

namespace KestRune.GameServer;

/// <summary>What the server says about an update of the game, and its rewards.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class UpdateRequiredSettings
{
    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("rewards")]
    public List<Reward>? Rewards { get; set; }
}
