using Newtonsoft.Json;

namespace KestRune.Rewards;

[JsonObject(MemberSerialization.OptIn)]
public sealed class UnconsumedResponse
{
    [JsonProperty("items", Required = Required.Always)]
    public List<UserReward> Items { get; set; } = [];
}
