using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The accounts at the networks that are asked directly.</summary>
public sealed class MediationSettings
{
    [JsonProperty("liftoff")]
    public LiftoffSettings? Liftoff { get; set; } = new();

    [JsonProperty("inmobi")]
    public InMobiSettings? InMobi { get; set; } = new();

    [JsonProperty("moloco")]
    public MolocoSettings? Moloco { get; set; } = new();
}
