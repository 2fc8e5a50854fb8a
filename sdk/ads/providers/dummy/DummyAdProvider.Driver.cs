/*
 * Lets a test play the part of the ad network: it raises load results by hand and prepares how the
 * next show goes. Loads pass through the Script of the format, which keeps the ad's info for the
 * show, while load failures just raise the event and leave a stored info as it was. A prepared
 * failure or click waits in the Script until Play uses it up.
 */
namespace Kestrune.Ads;

/// <content>Where no ad unit is named, the one that asked last is meant. What is set for a show applies to the next one only.</content>
public sealed partial class DummyAdProvider
{
    /// <summary>
    /// Before any request the id is the usual one of the format, so a test can load without a
    /// request.
    /// </summary>
    public void DebugLoadInterstitial(AdInfo? adInfo = null) => DebugLoadInterstitial(interstitial.RequestedAdUnitId, adInfo);

    public void DebugLoadInterstitial(string adUnitId, AdInfo? adInfo) => interstitial.Load(adUnitId, adInfo, InterstitialAdLoaded);

    public void DebugFailToLoadInterstitial() => DebugFailToLoadInterstitial(interstitial.RequestedAdUnitId, "MESSAGE");

    public void DebugFailToLoadInterstitial(string adUnitId, string message) => DebugFailToLoadInterstitial(adUnitId, 0, message);

    public void DebugFailToLoadInterstitial(string adUnitId, int code, string message) =>
        InterstitialAdFailedToLoad?.Invoke(new ErrorInfo { AdUnitId = adUnitId, Code = code, Message = message });

    /// <summary>
    /// Wins over a prepared click: a show that fails raises no click, and both are used up.
    /// </summary>
    public void DebugFailedToDisplayInterstitial() => interstitial.ShouldFailToDisplay = true;

    public void DebugInvokeInterstitialAdClickedDuringShow() => interstitial.ShouldInvokeAdClicked = true;

    public void DebugLoadRewardedVideo(AdInfo? adInfo = null) => DebugLoadRewardedVideo(rewarded.RequestedAdUnitId, adInfo);

    public void DebugLoadRewardedVideo(string adUnitId, AdInfo? adInfo) => rewarded.Load(adUnitId, adInfo, RewardedAdLoaded);

    public void DebugFailToLoadRewardedVideo() => DebugFailToLoadRewardedVideo(rewarded.RequestedAdUnitId);

    public void DebugFailToLoadRewardedVideo(string adUnitId) =>
        RewardedAdFailedToLoad?.Invoke(new ErrorInfo { AdUnitId = adUnitId, Message = "FAILED" });

    public void DebugFailedToDisplayRewardedVideo() => rewarded.ShouldFailToDisplay = true;

    public void DebugInvokeRewardedAdClickedDuringShow() => rewarded.ShouldInvokeAdClicked = true;

    /// <summary>It expires at the next check that finds it loaded.</summary>
    public void DebugExpireAdUnit(string adUnitId) => expiredAdUnits.Add(adUnitId);
}
