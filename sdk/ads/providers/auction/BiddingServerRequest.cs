using Kestrune.Ads.Http;
using Newtonsoft.Json;

namespace Kestrune.Ads;

/// <summary>Opens an auction: what each bidder is to be asked, by its name.</summary>
public sealed class BiddingServerRequest : RequestMessage
{
    [JsonProperty("bidder_data")]
    public Dictionary<string, object> BidderData { get; } = [];
}
