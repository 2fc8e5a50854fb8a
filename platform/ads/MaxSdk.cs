/*
 * Answers the game's calls for interstitials, rewarded ads and banners from simulated shelves.
 * Nearly every call is first written to Calls through Note, then handed to the shelf of its format
 * or to the banner of its unit. Results come back through the MaxAdEvents of that format. A price
 * floor arrives as an extra parameter, waits in nextFloors and is used up by the next load or
 * banner creation for that unit, so it must be set before that call.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using Engine;

namespace Platform;

/// <summary>
/// Stands in for the mediation that lets ad networks compete. Every ad unit gets an ad of the game's own, unless its floor is too high.
/// </summary>
public sealed class MaxSdk
{
    public static readonly Answer<bool> Tablet = new("ad_tablet", "whether there is room for a large banner; true", () => true);

    internal const string Network = "simulated";

    const string FloorKey = "gY4As";

    static readonly PerGame<MaxSdk> instance = new(() => new MaxSdk());

    readonly AdShelf interstitials = new(Network, AdMarket.Max, rewarded: false);
    readonly AdShelf rewardedAds = new(Network, AdMarket.Max, rewarded: true);
    readonly Dictionary<string, MaxBanner> banners = [];
    /// <summary>
    /// Keyed by ad unit alone, whatever the format; an entry lives until TakeFloor removes it.
    /// </summary>
    readonly Dictionary<string, float> nextFloors = [];
    bool verbose;

    public event Action? OnSdkInitializedEvent;

    public static MaxSdk Instance => instance.Value;

    public MaxAdEvents Interstitial { get; } = new();

    public MaxAdEvents Rewarded { get; } = new();

    public MaxAdEvents Banner { get; } = new();

    /// <summary>The latest things that the game asked for, the oldest first, such as "LoadInterstitial(unit)".</summary>
    public RecentCalls<string> Calls { get; } = new();

    public string? UserId { get; private set; }

    public static bool IsTablet() => Tablet.Value;

    public void SetUserId(string? id) => UserId = id;

    /// <summary>
    /// The assignment inside the list both stores the flag, which later Show calls pass to the
    /// shelf, and records it.
    /// </summary>
    public void SetVerboseLogging(bool on) => Note([verbose = on]);

    public void SetMuted(bool muted) => Note([muted]);

    public void SetExtraParameter(string key, string value) => Note([key, value]);

    /// <param name="adUnits">The ad units that will be used; null for all.</param>
    public async void InitializeSdk(string[]? adUnits)
    {
        Note(adUnits ?? []);
        // Under this setting the initialized event is never raised, so a game that waits for it
        // keeps waiting.
        if (AdMarket.Max.Value == AdConduct.NeverStarts) return;
        await AdShelf.Delay();
        OnSdkInitializedEvent?.Invoke();
    }

    public void SetInterstitialExtraParameter(string unit, string key, string value) => SetParameter(unit, key, value);

    public void SetRewardedAdExtraParameter(string unit, string key, string value) => SetParameter(unit, key, value);

    public void SetBannerExtraParameter(string unit, string key, string value) => SetParameter(unit, key, value);

    /// <summary>
    /// The value is an arbitrary object, so only unit and key are recorded.
    /// </summary>
    public void SetInterstitialLocalExtraParameter(string unit, string key, object value) => Note([unit, key]);

    public void SetBannerLocalExtraParameter(string unit, string key, object value) => Note([unit, key]);

    public void LoadInterstitial(string unit)
    {
        Note([unit]);
        interstitials.Load(unit, TakeFloor(unit), ad => Interstitial.TellOfLoad(unit, ad));
    }

    public void LoadRewardedAd(string unit)
    {
        Note([unit]);
        rewardedAds.Load(unit, TakeFloor(unit), ad => Rewarded.TellOfLoad(unit, ad));
    }

    public bool IsInterstitialReady(string unit) => interstitials.IsReady(unit);

    public bool IsRewardedAdReady(string unit) => rewardedAds.IsReady(unit);

    public void ShowInterstitial(string unit)
    {
        Note([unit]);
        interstitials.Show(unit, verbose, (moment, ad) => Interstitial.Tell(unit, moment, ad));
    }

    public void ShowRewardedAd(string unit)
    {
        Note([unit]);
        rewardedAds.Show(unit, verbose, (moment, ad) => Rewarded.Tell(unit, moment, ad));
    }

    public void CreateBanner(string unit, MaxBannerPosition position)
    {
        Note([unit, position]);
        // A second call for an existing unit keeps the first banner and its position, and leaves a
        // waiting floor untouched, because TakeFloor runs only when a banner is made.
        if (!banners.ContainsKey(unit)) banners[unit] = new MaxBanner(unit, position, TakeFloor(unit), Banner);
    }

    public void ShowBanner(string unit)
    {
        Note([unit]);
        // For a unit without a banner the call is recorded and nothing else happens.
        banners.GetValueOrDefault(unit)?.Show();
    }

    public void HideBanner(string unit)
    {
        Note([unit]);
        banners.GetValueOrDefault(unit)?.Hide();
    }

    public void DestroyBanner(string unit)
    {
        Note([unit]);
        // Removing the entry lets a later CreateBanner build a new banner for the same unit.
        if (banners.Remove(unit, out var banner)) banner.Destroy();
    }

    public void ShowMediationDebugger() => MediationDebugger.Open(Calls);

    /// <summary>
    /// The compiler fills in the name of the public method that calls this, and passing it on makes
    /// Calls show "SetBannerExtraParameter(...)" instead of "SetParameter(...)".
    /// </summary>
    void SetParameter(string unit, string key, string value, [CallerMemberName] string call = "")
    {
        Note([unit, key, value], call);
        // The invariant culture reads "0.5" as a half on machines that write decimals with a comma
        // too. Text that is no number throws, after the call was recorded.
        if (key == FloorKey) nextFloors[unit] = float.Parse(value, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Reading removes the floor: after one parameter of 2.5, the first load asks for 2.5 and the
    /// next for 0.
    /// </summary>
    float TakeFloor(string unit) => nextFloors.Remove(unit, out var floor) ? floor : 0;

    /// <summary>
    /// SetMuted(true) becomes "SetMuted(True)", and InitializeSdk(null) becomes "InitializeSdk()".
    /// </summary>
    void Note(object[] arguments, [CallerMemberName] string call = "") => Calls.Add($"{call}({string.Join(", ", arguments)})");
}
