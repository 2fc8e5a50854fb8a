using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>What this network's adapter is started with.</summary>
public sealed class InMobiSettings
{
    [JsonProperty("account_id")]
    public string? AccountId { get; set; }
}
