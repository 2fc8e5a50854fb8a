using KestRune.GameServer;
using Newtonsoft.Json;

namespace KestRune.Rewards;

/// <summary>Tells the game server which rewards the game has taken.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class ConsumeCallRequest : GameServerRequest
{
    [JsonProperty("user_reward_ids")]
    public List<long> Ids { get; set; } = [];
}
