using Newtonsoft.Json;

namespace KestRune.LiveOps;

/// <summary>What the server answers to triggers. A creative that cannot be read is left out: sending the triggers again would not help.</summary>
public sealed class LiveOpsCampaignsResponse
{
    [JsonProperty("creatives")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public CreativeModel[]? CreativeModels { get; set; }

    /// <summary>Without a list nothing changes; an empty one ends them all.</summary>
    [JsonProperty("lasting_creatives")]
    [JsonConverter(typeof(UnreadableAsAbsentConverter))]
    public LastingCreativeModel[]? LastingCreativeModels { get; set; }
}
