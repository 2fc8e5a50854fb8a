/*
 * Supplies the names under which the Liftoff adapter and bidder are reached, and builds that
 * bidder's part of the auction request. The auction itself runs in NativeQvmAdProvider.
 */
using Newtonsoft.Json.Linq;

namespace Kestrune.Ads;

/// <summary>The network "liftoff", which bids as "vungle".</summary>
public sealed class LiftoffAdProvider : NativeQvmAdProvider
{
    public override string Name => "liftoff";

    protected override string NameForLogs => "Liftoff";

    protected override string CallbackHelperName => "KestruneLiftoffAdProviderCallbacks";

    protected override string AndroidClassName => "com.kestrune.liftoffadprovider.LiftoffAdProvider";

    protected override string QvmName => "vungle";

    protected override JObject CreateBiddingRequest(string auctionId, string? biddingToken, string adUnitId, float cpmFloor, string? idfa)
    {
        var settings = AdsConfig.MediationSettings?.Liftoff;
        // An empty id is turned into null, so that the check below catches both. It only warns;
        // the request is still sent, with a null app id.
        var appId = PlatformHelper.GetId(settings?.IosAppId, settings?.AndroidAppId) is { Length: > 0 } id ? id : null;
        if (appId == null) Logger.Warning?.Log($"{Prefix} Liftoff App Id was not set. Bidder will not receive any bids.");
        var impression = BidRequests.Impression(adUnitId, cpmFloor);
        // This bidder's token travels inside the impression, whereas Meta's goes into the user
        // object.
        impression["ext"] = new JObject { ["vungle"] = new JObject { ["bid_token"] = biddingToken } };
        return BidRequests.Complete(new JObject { ["id"] = auctionId }, new JObject { ["id"] = appId }, impression, idfa);
    }
}
