using KestRune.Rewards;
using Newtonsoft.Json;

namespace KestRune.GameServer;

[JsonObject(MemberSerialization.OptIn)]
public sealed class UpdateRequiredSettings
{
    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("rewards")]
    public List<Reward>? Rewards { get; set; }
}
