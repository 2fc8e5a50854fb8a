using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The latest requests to the primary provider, newest first: the same place in each list is the same request.</summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public sealed class MLCpmData
{
    [JsonProperty("prev_request_cpm")]
    public List<float> RequestsCpms { get; set; } = [];

    [JsonProperty("prev_request_cpm_floor")]
    public List<float> RequestsCpmFloors { get; set; } = [];

    [JsonProperty("prev_request_network")]
    public List<string?> RequestsNetworks { get; set; } = [];

    [JsonProperty("prev_request_adunitid")]
    public List<string?> RequestsAdUnits { get; set; } = [];

    [JsonProperty("prev_request_session_id")]
    public List<int> RequestsSessionIds { get; set; } = [];

    /// <summary>0 for an interstitial, 1 for a rewarded video.</summary>
    [JsonProperty("prev_request_adunit_type")]
    public List<int> RequestsAdUnitTypes { get; set; } = [];

    [JsonProperty("prev_request_revenue_precision")]
    public List<string?> RequestsRevenuePrecisions { get; set; } = [];
}
