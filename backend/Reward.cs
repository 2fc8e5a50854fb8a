using Newtonsoft.Json;

namespace Backend;

/// <summary>One kind of reward and its quantity, as the server's answers describe it.</summary>
/// <param name="Type">"coins" or "remove_ads".</param>
public sealed record Reward(
    [property: JsonProperty("reward_type")] string Type,
    [property: JsonProperty("quantity")] long Quantity)
{
    [JsonProperty("id")]
    public int Id { get; init; }
}
