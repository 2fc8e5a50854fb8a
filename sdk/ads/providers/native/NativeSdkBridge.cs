/*
 * Wraps one network adapter and lets a provider work with plain ad unit ids. Configure must run
 * before any other method, because it creates the adapter that they use. Load, show, expiry and
 * bidding calls find their unit through Kept, which fetches it at first use and returns the same
 * object from then on. Answers come back as JSON through CallbackReceiver.
 */
using Engine;
using Platform;

namespace Kestrune.Ads;

/// <summary>Carries the calls from a provider to its network's adapter, and the answers back.</summary>
public sealed class NativeSdkBridge
{
    /// <summary>Shared by both formats: an id belongs to the format for which it was first used.</summary>
    readonly Dictionary<string, NetworkAdUnit> adUnits = [];

    NetworkAdapter adapter = null!;

    public void Configure(string androidClassName, string callbackHelperName, string settingsJson, Action<string> onCallback)
    {
        // Call this once per bridge: adUnits holds on to units fetched from the adapter of that
        // time.
        adapter = new NetworkAdapter(androidClassName);
        // The main thread is looked up now, so Notify need not ask for the running game on the
        // adapter's thread.
        adapter.Configure(callbackHelperName, new CallbackReceiver(RunningGame.Current.MainThread, onCallback), settingsJson);
    }

    public bool IsInitialized() => adapter.IsInitialized;

    public void LoadInterstitial(string adUnitId, float cpmFloor, bool testMode) =>
        GetAndroidInterstitialAdUnit(adUnitId).RequestWithCpmFloor(cpmFloor, testMode);

    public void LoadRewardedVideo(string adUnitId, float cpmFloor, bool testMode) =>
        GetAndroidRewardedVideoAdUnit(adUnitId).RequestWithCpmFloor(cpmFloor, testMode);

    public void ShowInterstitial(string adUnitId) => GetAndroidInterstitialAdUnit(adUnitId).Show();

    public void ShowRewardedVideo(string adUnitId) => GetAndroidRewardedVideoAdUnit(adUnitId).Show();

    public bool IsInterstitialExpired(string adUnitId) => GetAndroidInterstitialAdUnit(adUnitId).IsExpired;

    public bool IsRewardedVideoExpired(string adUnitId) => GetAndroidRewardedVideoAdUnit(adUnitId).IsExpired;

    /// <summary>
    /// Use the same id here and in LoadInterstitialWithBidPayload, so that the token and the bid
    /// concern the same unit.
    /// </summary>
    public void RequestInterstitialBiddingToken(string adUnitId) => GetAndroidInterstitialAdUnit(adUnitId).RequestBiddingToken();

    public void LoadInterstitialWithBidPayload(string adUnitId, string? bidPayload, bool testMode) =>
        GetAndroidInterstitialAdUnit(adUnitId).RequestWithBidPayload(bidPayload, testMode);

    NetworkAdUnit GetAndroidInterstitialAdUnit(string adUnitId) => Kept(adUnitId, adapter.GetInterstitialAdUnit);

    NetworkAdUnit GetAndroidRewardedVideoAdUnit(string adUnitId) => Kept(adUnitId, adapter.GetRewardedVideoAdUnit);

    /// <summary>
    /// A load and the later show must act on the same object, hence the cache. The assignment
    /// stores the fetched unit and also returns it; if fetch throws, nothing is stored and the next
    /// call tries again.
    /// </summary>
    NetworkAdUnit Kept(string adUnitId, Func<string, NetworkAdUnit> fetch) =>
        adUnits.TryGetValue(adUnitId, out var unit) ? unit : adUnits[adUnitId] = fetch(adUnitId);

    /// <summary>An adapter may call on any thread; its own provider hears of it on the main one.</summary>
    sealed class CallbackReceiver(MainThread mainThread, Action<string> onCallback) : NetworkAdapter.ICallbackReceiver
    {
        public void Notify(string json) => mainThread.Post(() => onCallback(json));
    }
}
