using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The shortest and the longest absence, in seconds, after which an ad comes on the player's return.</summary>
public sealed class PauseDurationToResumeWithAd
{
    [JsonProperty("min")]
    public float Min { get; set; }

    [JsonProperty("max")]
    public float Max { get; set; }
}
