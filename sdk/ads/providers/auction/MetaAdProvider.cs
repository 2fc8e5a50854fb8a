/*
 * Supplies the names under which the Meta adapter and bidder are reached, and builds that bidder's
 * part of the auction request, which NativeQvmAdProvider then sends.
 */
using Newtonsoft.Json.Linq;

namespace Kestrune.Ads;

/// <summary>The network "meta", which bids as "facebook".</summary>
public sealed class MetaAdProvider : NativeQvmAdProvider
{
    public override string Name => "meta";

    protected override string NameForLogs => "Meta";

    protected override string CallbackHelperName => "KestruneMetaAdProviderCallbacks";

    protected override string AndroidClassName => "com.kestrune.metaadprovider.MetaAdProvider";

    protected override string QvmName => "facebook";

    protected override JObject CreateBiddingRequest(string auctionId, string? biddingToken, string adUnitId, float cpmFloor, string? idfa)
    {
        // Only a warning: the request goes out all the same.
        if (idfa == Guid.Empty.ToString()) Logger.Warning?.Log($"{Prefix} IDFA is zero. Bidder may not bid");
        // The publisher is the part of the ad unit id before the first underscore: "123_456" gives
        // "123", and an id without one is taken whole. It is sent twice, as the platform id and as
        // the app's publisher.
        var publisher = adUnitId.Split('_')[0];
        var request = new JObject
        {
            ["id"] = auctionId,
            ["user"] = new JObject { ["buyeruid"] = biddingToken },
            ["ext"] = new JObject { ["platformid"] = publisher },
        };
        var app = new JObject { ["publisher"] = new JObject { ["id"] = publisher } };
        return BidRequests.Complete(request, app, BidRequests.Impression(adUnitId, cpmFloor), idfa);
    }
}
