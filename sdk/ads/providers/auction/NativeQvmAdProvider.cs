/*
 * Loads an interstitial by auction. A request first makes sure that the native SDK is up, then
 * asks the adapter for a bidding token, whose answer comes back through ProcessCallback and
 * completes the entry in tokenRequests. With the token it posts the bidder's request to the
 * auction server, checks the best bid against the floor and has the adapter load that bid's
 * payload. The win is kept in wonAuctions, from which later ad infos and errors take their auction
 * id. Failures on the way go to InterstitialLoads, except for a request that a later one has
 * replaced.
 */
using Engine;
using Kestrune.Ads.Http;
using Newtonsoft.Json.Linq;
using Platform;
using Payload = System.Collections.Generic.Dictionary<string, object?>;

namespace Kestrune.Ads;

/// <summary>A network whose interstitials are bought in an auction on our server. Its rewarded videos load as those of any other.</summary>
public abstract class NativeQvmAdProvider : NativeAdProvider
{
    /// <summary>
    /// The watch on a load starts only once a bid has won, so waiting for the token needs a limit
    /// of its own.
    /// </summary>
    static readonly TimeSpan LongestTokenWait = TimeSpan.FromSeconds(30);

    /// <summary>
    /// Holds the latest request of each ad unit. An entry stays after its answer until the next
    /// request replaces it.
    /// </summary>
    readonly Dictionary<string, Completion<(BiddingTokenInfo? Info, ErrorInfo? Error)>> tokenRequests = [];

    /// <summary>The winning bid of each ad unit, kept until its next auction.</summary>
    readonly Dictionary<string, (string AuctionId, float Price)> wonAuctions = [];

    public event Action<BiddingTokenInfo>? TokenCollected;

    public event Action<ErrorInfo>? TokenFailedToCollect;

    /// <summary>The bidder's name at the auction server.</summary>
    protected abstract string QvmName { get; }

    /// <summary>
    /// Nobody can await an async void method, so whatever goes wrong in the steps is caught here
    /// and turned into a failed load.
    /// </summary>
    public override async void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings)
    {
        try
        {
            await RequestInterstitialAsync(adUnitId, cpmFloor);
        }
        catch (Exception error)
        {
            InterstitialLoads.Fail(adUnitId, error);
        }
    }

    protected abstract JObject CreateBiddingRequest(string auctionId, string? biddingToken, string adUnitId, float cpmFloor, string? idfa);

    protected override void ProcessCallback(string json)
    {
        // The base class handles the callback first; the switch then picks out the two token
        // actions and ignores the rest.
        base.ProcessCallback(json);
        var payload = ReadPayload(json);
        switch (payload["action"] as string)
        {
            case "OnTokenCollected": Guard.Run(() => OnTokenCollected(payload)); break;
            case "OnTokenFailedToCollect": Guard.Run(() => OnTokenFailedToCollect(payload)); break;
        }
    }

    protected override AdInfo ConvertAdInfo(Payload payload)
    {
        var info = base.ConvertAdInfo(payload);
        // The price is for a thousand impressions and the revenue for one, so a bid of 12.5 gives
        // 0.0125. It replaces the revenue that the base class read.
        if (wonAuctions.TryGetValue(info.AdUnitId ?? "", out var won)) (info.AuctionId, info.Revenue) = (won.AuctionId, won.Price * 0.001f);
        return info;
    }

    protected override ErrorInfo ConvertErrorInfo(Payload payload)
    {
        var error = base.ConvertErrorInfo(payload);
        if (wonAuctions.TryGetValue(error.AdUnitId ?? "", out var won)) error.AuctionId = won.AuctionId;
        return error;
    }

    string GetServerUrl()
    {
        // An address from the command line wins over everything and is used just as given.
        // Otherwise production has a host for each app id, and staging one shared host.
        if (CommandLineArguments.Get("qvmurl") is { Length: > 0 } named) return named;
        var app = proxy.AppInfo;
        var host = app.ProductionServerEnvironment ? $"{app.AppId}.auction" : "auction.staging";
        return OwnServer.InPlaceOf($"https://{host}.kestrune.example");
    }

    async Task RequestInterstitialAsync(string adUnitId, float cpmFloor)
    {
        await EnsureNativeSdkIsInitialized();
        var (token, error) = await RequestBiddingToken(adUnitId);
        if (token == null)
        {
            // Neither token nor error means that a later request took over. Reporting a failure
            // here would end the load that the later one is still working on.
            if (error == null) return;
            Logger.Error?.Log($"{Prefix} Failed to get bidding token for ad unit \"{adUnitId}\" with error: {error.Message}");
            InterstitialLoads.Fail(adUnitId, $"Failed to get bidding token: {error.Message}");
            return;
        }

        var client = new AdsHttpClient { BaseUri = new Uri(GetServerUrl()) };
        var idfa = await proxy.IDFA.Get();
        var auctionId = Game.Chance.Guid().ToString();
        var request = new BiddingServerRequest();
        request.BidderData[QvmName] = CreateBiddingRequest(auctionId, token.Token, adUnitId, cpmFloor, idfa);
        // The last win is forgotten before the new auction, so that a lost one cannot leave its
        // old id and price to be put on later infos.
        wonAuctions.Remove(adUnitId);
        Logger.Info?.Log($"{Prefix} Starting bidding request for ad unit \"{adUnitId}\"");
        var response = await client.SendAsync<BiddingServerRequest, BiddingServerResponse, BiddingServerErrorResponse>(
            "/qvm/auction", HttpMethod.Post, request);
        if (response.IsSuccessful)
        {
            // The exception is caught in RequestInterstitial, which fails the load.
            TakeBestBid(response.Data.Bids ?? throw new InvalidDataException("The answer names no bids"), adUnitId, cpmFloor, auctionId);
            return;
        }

        Logger.Info?.Log($"{Prefix} Bidding request failed for ad unit \"{adUnitId}\"");
        InterstitialLoads.Fail(adUnitId, "Bid request failed", auctionId);
    }

    /// <summary>
    /// Relies on the server's order and looks at the first bid alone. A price equal to the floor is
    /// accepted: with a floor of 2.5, a bid of 2.5 loads and one of 2.4 fails.
    /// </summary>
    void TakeBestBid(List<BiddingServerResponse.BidData> bids, string adUnitId, float cpmFloor, string auctionId)
    {
        Logger.Info?.Log($"{Prefix} Bidding request for ad unit \"{adUnitId}\" completed with {bids.Count} bids");
        if (bids is not [var best, ..])
        {
            InterstitialLoads.Fail(adUnitId, "Bidder made no bids", auctionId);
        }
        else if (best.Price < cpmFloor)
        {
            InterstitialLoads.Fail(
                adUnitId, $"Bidder made a bid for ad unit \"{adUnitId}\" of {best.Price} which was below the floor of {cpmFloor}", auctionId);
        }
        else
        {
            var rendering = best.SdkRenderingData ?? throw new InvalidDataException("The bid has nothing to render");
            // Noted only once there is something to render, and before the load starts, so that
            // the callbacks of the load already find the id and price.
            wonAuctions[adUnitId] = (auctionId, best.Price);
            RequestInterstitialWithBidPayload(adUnitId, rendering.BidPayload);
        }
    }

    /// <summary>Neither token nor error when a later request for the same id took over: the answer to that one serves both.</summary>
    async Task<(BiddingTokenInfo? Info, ErrorInfo? Error)> RequestBiddingToken(string adUnitId)
    {
        // Releases an earlier request that still waits for this ad unit; it sees two nulls and
        // ends quietly.
        tokenRequests.GetValueOrDefault(adUnitId)?.Complete((null, null));
        // The new entry must be in place before the adapter is asked, since the answer is matched
        // to it by ad unit id.
        var answer = (tokenRequests[adUnitId] = new()).Task;
        Bridge.RequestInterstitialBiddingToken(adUnitId);
        await Waits.FirstOf(answer, Game.Clock.DelayAwake(LongestTokenWait));
        // Whichever came first, the answer counts if it is there; otherwise the wait ran out and
        // an error is made up for the caller.
        return answer.IsCompleted ? await answer : (null, new ErrorInfo { AdUnitId = adUnitId, Message = "The adapter did not answer" });
    }

    /// <summary>
    /// Run under the watch, so a load that throws or gets no answer is reported as failed.
    /// </summary>
    void RequestInterstitialWithBidPayload(string adUnitId, string? bidPayload) =>
        InterstitialLoads.Run(adUnitId, () => Bridge.LoadInterstitialWithBidPayload(adUnitId, bidPayload, TestMode));

    void OnTokenCollected(Payload payload)
    {
        var info = new BiddingTokenInfo { AdUnit = (string)payload["adUnitId"]!, Token = payload["token"] as string };
        TokenCollected?.Invoke(info);
        AnswerTokenRequest(info.AdUnit, info, null);
    }

    void OnTokenFailedToCollect(Payload payload)
    {
        var adUnitId = (string)payload["adUnitId"]!;
        var error = new ErrorInfo { AdUnitId = adUnitId, Message = payload["error_message"] as string };
        TokenFailedToCollect?.Invoke(error);
        AnswerTokenRequest(adUnitId, null, error);
    }

    void AnswerTokenRequest(string adUnitId, BiddingTokenInfo? info, ErrorInfo? error)
    {
        // Throws when the ad unit has no entry or the entry does not accept the answer. The Guard
        // in ProcessCallback keeps this from reaching the adapter.
        if (tokenRequests.GetValueOrDefault(adUnitId)?.Complete((info, error)) != true)
        {
            throw new InvalidOperationException($"Nobody waits for a bidding token for ad unit \"{adUnitId}\".");
        }
    }
}
