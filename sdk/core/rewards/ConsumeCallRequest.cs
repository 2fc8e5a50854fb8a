using KestRune.GameServer;
using Newtonsoft.Json;

namespace KestRune.Rewards;

[JsonObject(MemberSerialization.OptIn)]
public sealed class ConsumeCallRequest : GameServerRequest
{
    [JsonProperty("user_reward_ids")]
    public List<long> Ids { get; set; } = [];
}
