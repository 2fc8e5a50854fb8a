/*
 * Turns what happens on one ad shelf into the JSON reports of a network adapter. Requests and
 * bidding tokens are answered through the adapter's SendMessage, which addresses the callback
 * object by name, while moments of a shown ad go straight to its receiver through Notify. Report
 * and Failure build the reports for both ways.
 */
using Engine;
using Newtonsoft.Json.Linq;

namespace Platform;

/// <summary>One ad unit of a network's adapter.</summary>
public sealed class NetworkAdUnit
{
    readonly NetworkAdapter adapter;
    readonly string id;
    readonly bool rewarded;
    readonly AdShelf shelf;

    internal NetworkAdUnit(NetworkAdapter adapter, string id, bool rewarded)
    {
        (this.adapter, this.id, this.rewarded) = (adapter, id, rewarded);
        shelf = new AdShelf(adapter.Network, adapter.Conduct, rewarded);
    }

    /// <summary>
    /// Also true before the first load, since it only means that no ad is ready.
    /// </summary>
    public bool IsExpired => !shelf.IsReady(id);

    string Format => rewarded ? "OnRewardedAd" : "OnInterstitial";

    public void RequestWithCpmFloor(float cpmFloor, bool testMode)
    {
        // The flag lives on the adapter, which its units share, so Show uses that of the latest
        // request by any of them.
        adapter.TestMode = testMode;
        shelf.Load(id, cpmFloor, ad =>
            adapter.SendMessage(ad == null ? Failure($"{Format}LoadFailedEvent", "No fill") : Report($"{Format}LoadedEvent", ad)));
    }

    /// <summary>Loads the ad that won an auction; its price is settled already.</summary>
    public void RequestWithBidPayload(string? bidPayload, bool testMode)
    {
        if (string.IsNullOrEmpty(bidPayload)) adapter.SendMessage(Failure($"{Format}LoadFailedEvent", "The bid has no payload"));
        else RequestWithCpmFloor(0, testMode);
    }

    public void RequestBiddingToken()
    {
        // A silent network gives no answer at all, not even a failure.
        if (adapter.Conduct.Value == AdConduct.Silent) return;
        // Token reports name the unit "adUnitId", the other reports "adunit_id".
        adapter.SendMessage(adapter.Conduct.Value == AdConduct.NoToken
            ? new JObject { ["action"] = "OnTokenFailedToCollect", ["adUnitId"] = id, ["error_message"] = "No token" }
            : new JObject { ["action"] = "OnTokenCollected", ["adUnitId"] = id, ["token"] = $"bidder-{RunningGame.Current.Chance.Guid():N}" });
    }

    /// <summary>
    /// Two interstitial actions are spelled out because they contain "Ad", which Format lacks: it
    /// would give "OnInterstitialRevenuePaidEvent". Failed is the only case that does not read the
    /// ad; moments without a case of their own are reported as hidden.
    /// </summary>
    public void Show() => shelf.Show(id, adapter.TestMode, (moment, ad) => adapter.Notify(moment switch
    {
        AdMoment.Failed => Failure(rewarded ? "OnRewardedAdFailedToDisplayEvent" : "OnInterstitialAdFailedToDisplayEvent", "Cannot show"),
        AdMoment.Paid => Report(rewarded ? "OnRewardedAdRevenuePaidEvent" : "OnInterstitialAdRevenuePaidEvent", ad!),
        AdMoment.Clicked => Report($"{Format}ClickedEvent", ad!),
        AdMoment.Rewarded => Report("OnRewardedAdReceivedRewardEvent", ad!),
        _ => Report($"{Format}HiddenEvent", ad!),
    }));

    JObject Report(string action, SimulatedAd ad) => new()
    {
        ["action"] = action,
        ["adunit_id"] = id,
        ["network_name"] = ad.NetworkName,
        ["creative_id"] = ad.CreativeIdentifier,
        ["revenue"] = ad.Revenue,
    };

    JObject Failure(string action, string message) => new() { ["action"] = action, ["adunit_id"] = id, ["error_message"] = message };
}
