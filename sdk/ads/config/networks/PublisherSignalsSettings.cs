using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What each network is told before a request.</summary>
public sealed class PublisherSignalsSettings
{
    [JsonProperty("liftoff")]
    public Signals? Liftoff { get; set; } = new();

    [JsonProperty("inmobi")]
    public Signals? InMobi { get; set; } = new();
}
