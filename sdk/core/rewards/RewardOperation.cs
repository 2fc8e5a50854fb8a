using Newtonsoft.Json;

namespace KestRune.Rewards;

/// <summary>How much of a bundle's contents is granted: each, or some by chance.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class RewardOperation
{
    public const string TypeRandom = "random_subset";
    public const string TypeFixed = "each";

    [JsonProperty("type")]
    public string? Type { get; set; }

    [JsonProperty("attributes")]
    public AttributesData? Attributes { get; set; }
}
