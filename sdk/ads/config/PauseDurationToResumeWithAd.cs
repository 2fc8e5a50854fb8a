using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>How many seconds the player must have been away, and may have been, for an ad to come on the return.</summary>
public sealed class PauseDurationToResumeWithAd
{
    [JsonProperty("min")]
    public float Min { get; set; }

    [JsonProperty("max")]
    public float Max { get; set; }
}
