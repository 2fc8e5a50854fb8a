/*
 * Turns the events of the MAX SDK into the provider's own. Load results and clicks go straight to
 * the listeners, through OnLoaded, OnFailed or Raise. Hidden ads and failed displays end a show,
 * so they pass through that format's show callback, with the notice handed over as an action.
 * Banners have no such callback, because no caller waits for their end.
 */
using Platform;

namespace Kestrune.Ads;

public sealed partial class MAXAdProvider
{
    /// <summary>
    /// A missing ad or field becomes the text "null" and a revenue of 0, so listeners can read
    /// these without a check; only RevenuePrecision may stay null.
    /// </summary>
    static AdInfo ConvertAdInfo(string? adUnitId, SimulatedAd? info) => new()
    {
        AdUnitId = adUnitId ?? "null",
        CreativeId = info?.CreativeIdentifier ?? "null",
        NetworkName = info?.NetworkName ?? "null",
        Revenue = info?.Revenue ?? 0,
        RevenuePrecision = info?.RevenuePrecision,
    };

    static ErrorInfo ConvertToErrorInfo(string adUnitId, MaxErrorCode code) =>
        new() { AdUnitId = adUnitId, Code = (int)code, Message = $"code: {(int)code}" };

    static void Raise(Action<AdInfo>? listeners, string adUnitId, SimulatedAd? info) =>
        Guard.Run(() => listeners?.Invoke(ConvertAdInfo(adUnitId, info)));

    // An ad counts as shown when it is paid for, so that the notice carries its revenue. Failed banner loads are not reported.
    void Subscribe()
    {
        // The provider's events are read inside the lambdas, when the SDK's event comes, so
        // listeners added after Subscribe are reached too. Subscribe must run once for each sdk
        // object, as a second run would report everything twice.
        sdk.Interstitial.OnAdLoadedEvent += (id, ad) => OnLoaded("interstitial", InterstitialAdLoaded, id, ad);
        sdk.Interstitial.OnAdLoadFailedEvent += (id, code) => OnFailed("load interstitial", InterstitialAdFailedToLoad, id, code);
        sdk.Interstitial.OnAdDisplayFailedEvent += (id, code) =>
            interstitialCallback.FinishAfter(() => OnFailed("display interstitial", InterstitialAdFailedToDisplay, id, code));
        sdk.Interstitial.OnAdRevenuePaidEvent += (id, ad) => Raise(InterstitialAdShown, id, ad);
        sdk.Interstitial.OnAdClickedEvent += (id, ad) => Raise(InterstitialAdClicked, id, ad);
        sdk.Interstitial.OnAdHiddenEvent += (id, ad) => interstitialCallback.FinishAfter(() => Raise(InterstitialAdHidden, id, ad));

        sdk.Rewarded.OnAdLoadedEvent += (id, ad) => OnLoaded("rewarded video", RewardedAdLoaded, id, ad);
        sdk.Rewarded.OnAdLoadFailedEvent += (id, code) => OnFailed("load rewarded video", RewardedAdFailedToLoad, id, code);
        sdk.Rewarded.OnAdDisplayFailedEvent += (id, code) =>
            rewardedVideoCallback.FinishAfter(() => OnFailed("display rewarded video", RewardedAdFailedToDisplay, id, code));
        sdk.Rewarded.OnAdRevenuePaidEvent += (id, ad) => Raise(RewardedAdShown, id, ad);
        sdk.Rewarded.OnAdClickedEvent += (id, ad) => Raise(RewardedAdClicked, id, ad);
        // The reward hangs on this event alone. The hidden event below only finishes the show and
        // does not credit anything itself.
        sdk.Rewarded.OnAdReceivedRewardEvent += (_, _) => rewardedVideoCallback.Earn(RewardedAdEarned);
        sdk.Rewarded.OnAdHiddenEvent += (id, ad) => rewardedVideoCallback.FinishAfter(() => Raise(RewardedAdHidden, id, ad));

        sdk.Banner.OnAdLoadedEvent += (id, ad) => Raise(BannerAdLoaded, id, ad);
        sdk.Banner.OnAdClickedEvent += (id, ad) => Raise(BannerAdClicked, id, ad);
    }

    void OnLoaded(string format, Action<AdInfo>? listeners, string adUnitId, SimulatedAd info)
    {
        logger.Info?.Log($"{Prefix} Loaded {format} \"{adUnitId}\"");
        Raise(listeners, adUnitId, info);
    }

    /// <summary>
    /// The attempt completes the logged sentence, as in "Failed to load interstitial". Listeners
    /// get the code as a number only.
    /// </summary>
    void OnFailed(string attempt, Action<ErrorInfo>? listeners, string adUnitId, MaxErrorCode code)
    {
        logger.Info?.Log($"{Prefix} Failed to {attempt} \"{adUnitId}\". Error code {code}");
        Guard.Run(() => listeners?.Invoke(ConvertToErrorInfo(adUnitId, code)));
    }
}
