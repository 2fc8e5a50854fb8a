/*
 * Holds the current AdsConfig and replaces it whenever the remote configuration reports an update.
 * Init has to run first: it loads the configuration, registers the built-in interstitial checks
 * and listens for shown ads, whose times the frequency rules need. Retry delays and placement
 * lookups then read whatever configuration is current at the time of the call.
 */
using Kestrune.Ads.Proxy;
using Kestrune.Logging;
using Newtonsoft.Json.Linq;

namespace Kestrune.Ads;

/// <summary>Keeps the ads' configuration current, and decides by it how long a slot waits and whether an interstitial may come.</summary>
public sealed partial class AdsConfigManager(AdManager adManager)
{
    readonly IProxy proxy = adManager.Proxy;
    bool initialized;

    /// <summary>Null before <see cref="Init"/>, and never afterwards.</summary>
    public AdsConfig? Config { get; set; }

    /// <summary>
    /// Grows in a straight line up to the maximum: with a period of 10, an increment of 5 and a
    /// maximum of 30, the tries wait 10, 15, 20, 25, 30 and then 30 again.
    /// </summary>
    public static float CalculateRetryRequestTimeout(float period, float increment, float max, int retryCount) =>
        Math.Min(((retryCount - 1) * increment) + period, max);

    public void Init()
    {
        if (initialized) return;
        // Subscribed before the first read, so that no update can slip in between the two.
        proxy.RemoteConfig.Updated += UpdateConfig;
        UpdateConfig();
        RegisterInterstitialRestriction("newcomers_result", CheckNewcomersRestrictions);
        RegisterInterstitialRestriction("frequency_result", CheckFrequencyRestrictions);
        RegisterInterstitialRestriction("probability_result", CheckProbabilityRestrictions);
        RegisterInterstitialRestriction("interstitial_cpm_result", CheckInterstitialCpmRestriction);
        RegisterInterstitialRestriction("newcomers_cpm_result", CheckNewcomersCpmRestriction);
        // Takes the last ad, since a pair of interstitials reports two; the list must not be
        // empty.
        adManager.InterstitialWasShown += shown => InterstitialShown(shown.Placement, shown.Ads[^1].NetworkName);
        adManager.RewardedVideoWasShown += shown => RewardedVideoShown(shown.Placement, shown.Ads[^1].NetworkName);
        initialized = true;
    }

    public void UpdateConfig()
    {
        Config = proxy.RemoteConfig.AdsConfig ?? new AdsConfig();
        Log.Logger.Verbose?.Log($"[RORIDU][Ads] AdsConfig:\n {WithoutKeys(Config)}");
    }

    /// <summary>Seconds before the slot tries again for the n-th time, counted from 1.</summary>
    public float GetRetryRequestTimeout(int retryCount, string adSlotName)
    {
        var config = Config ?? new AdsConfig();
        // A slot's own settings win over the general ones, and a name found with settings among
        // the interstitial slots is not looked up among the rewarded ones.
        return (SettingsIn(config.InterstitialAdSlots) ?? SettingsIn(config.RewardedAdSlots)) is { } own
            ? CalculateRetryRequestTimeout(own.Period, own.PeriodIncrementValue, own.PeriodMaxValue, retryCount)
            : CalculateRetryRequestTimeout(config.RefreshPeriod, config.RefreshPeriodIncrementValue, config.RefreshPeriodMaxValue, retryCount);

        RefreshSettings? SettingsIn(AdSlotsConfig? slots) => slots?.AdSlots?.GetValueOrDefault(adSlotName)?.PeriodRefreshSettings;
    }

    public bool PlacementEnabled(InterstitialPlacement placement) =>
        Config?.Placements == null || IsConfigured(placement.Id) || placement.Id == Placements.AlwaysShowId;

    internal PlacementConfig? ConfigOf(string placement) => Config?.Placements?.GetValueOrDefault(placement);

    // The log is sent along with reports, so it must not hold the keys of the networks' accounts.
    static string WithoutKeys(AdsConfig config)
    {
        var json = JObject.FromObject(config);
        // Copied into a list first, because replacing values changes the tree that is being
        // walked.
        foreach (var member in json.Descendants().OfType<JProperty>().ToList())
        {
            var secret = member.Name is "android_sdk_key" or "ios_sdk_key" or "android_app_key" or "ios_app_key" or "account_id";
            // A null stays visible, so the log still shows that a key is missing.
            if (secret && member.Value is JValue { Value: not null }) member.Value = "***";
        }

        return json.ToString();
    }

    /// <summary>
    /// Being listed is enough, even with a null entry, for which ConfigOf returns null.
    /// </summary>
    bool IsConfigured(string placement) => Config?.Placements?.ContainsKey(placement) == true;
}
