/*
 * Holds what Json.NET reads from the auction server's answer. Fields missing from the JSON keep
 * their defaults, so NativeQvmAdProvider checks for null itself before it uses the bids or the
 * rendering data.
 */
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>The outcome of an auction, the best bid first.</summary>
public sealed class BiddingServerResponse
{
    [JsonProperty("auction_id")]
    public string? AuctionId { get; set; }

    [JsonProperty("notification_data")]
    public string? NotificationData { get; set; }

    /// <summary>
    /// Null and empty differ: null makes the provider throw, while an empty list is reported as no
    /// bids. Both end as a failed load.
    /// </summary>
    [JsonProperty("bids")]
    public List<BidData>? Bids { get; set; }

    public sealed class BidData
    {
        [JsonProperty("name")]
        public string? Name { get; set; }

        /// <summary>For a thousand impressions.</summary>
        [JsonProperty("price")]
        public float Price { get; set; }

        [JsonProperty("cur")]
        public string? Currency { get; set; }

        [JsonProperty("is_bidder")]
        public bool IsBidder { get; set; }

        [JsonProperty("adunit_id")]
        public string? AdUnitId { get; set; }

        [JsonProperty("sdk_rendering_data")]
        public SdkRenderingData? SdkRenderingData { get; set; }
    }

    public sealed class SdkRenderingData
    {
        /// <summary>Only the bidder's adapter understands it.</summary>
        [JsonProperty("bid_payload")]
        public string? BidPayload { get; set; }
    }
}
