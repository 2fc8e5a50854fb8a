using Newtonsoft.Json;

namespace KestRune.Rewards;

/// <summary>The settings of the operation by which a bundle is granted.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class AttributesData
{
    /// <summary>How many of the contents a random subset grants.</summary>
    [JsonProperty("results_number")]
    public int ResultsNumber { get; set; }
}
