using Newtonsoft.Json;

namespace KestRune.Rewards;

/// <summary>The rewards that the game has not taken yet.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class UnconsumedResponse
{
    [JsonProperty("items", Required = Required.Always)]
    public List<UserReward> Items { get; set; } = [];
}
