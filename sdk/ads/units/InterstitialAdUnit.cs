/*
 * Connects the shared life cycle to the provider's interstitial events and calls. The constructor
 * subscribes and Unsubscribe undoes it, so the provider holds on to the unit until Destroy has run
 * through.
 */
namespace Kestrune.Ads;

/// <summary>A unit for interstitials. A show succeeds when the ad could be displayed.</summary>
public sealed class InterstitialAdUnit : FullScreenAdUnit
{
    public InterstitialAdUnit(
        AdProvider adProvider,
        AnalyticsHelper analyticsHelper,
        PublisherSignals publisherSignals,
        AdStats stats,
        string? tag,
        IAdUnitSettings settings)
        : base(AdFormat.Interstitial, adProvider, analyticsHelper, publisherSignals, stats, tag, settings)
    {
        // Each subscription needs its counterpart in Unsubscribe, or a destroyed unit would go on
        // receiving that event.
        adProvider.InterstitialAdLoaded += HandleLoaded;
        adProvider.InterstitialAdFailedToLoad += HandleFailedToLoad;
        adProvider.InterstitialAdExpired += HandleExpired;
        adProvider.InterstitialAdShown += HandleShown;
        adProvider.InterstitialAdClicked += HandleClicked;
        adProvider.InterstitialAdHidden += HandleHidden;
        adProvider.InterstitialAdFailedToDisplay += HandleFailedToDisplay;
    }

    /// <summary>
    /// Computed at each read, so new settings change the rank of an ad already loaded. Revenue 4
    /// with multipliers 1.5 and 0.5 ranks as 3.
    /// </summary>
    public override double RankingRevenue => AdInfo.Revenue * Settings.RevenueMultiplier * NetworkMultiplier;

    public override string RankingRevenueDescription =>
        $"{AdInfo.Revenue} * {Settings.RevenueMultiplier} * {NetworkMultiplier} ({AdInfo.NetworkName})";

    /// <summary>
    /// Without a configuration, a table or an entry for the network the factor is 1 and leaves the
    /// rank alone; a missing network name is looked up as "".
    /// </summary>
    float NetworkMultiplier =>
        adProvider.AdsConfig.NetworkRankingMultiplier?.InterstitialRankings?.GetValueOrDefault(AdInfo.NetworkName ?? "", 1) ?? 1;

    public override void CheckIfExpired() => adProvider.CheckIfInterstitialExpired(AdUnitId, this);

    protected override int CountRequest() => ++stats.Runtime.InterstitialRequestCount;

    protected override void RequestAtProvider() => adProvider.RequestInterstitial(AdUnitId, CpmFloor, Settings);

    /// <summary>
    /// The provider's callback carries no result, so it is derived from FailedToDisplay when the
    /// callback runs: a display failure reported before gives false, otherwise true.
    /// </summary>
    protected override void ShowAtProvider(Action<bool> callback) => adProvider.ShowInterstitial(AdUnitId, () => callback(!FailedToDisplay));

    protected override void Unsubscribe()
    {
        adProvider.InterstitialAdLoaded -= HandleLoaded;
        adProvider.InterstitialAdFailedToLoad -= HandleFailedToLoad;
        adProvider.InterstitialAdExpired -= HandleExpired;
        adProvider.InterstitialAdShown -= HandleShown;
        adProvider.InterstitialAdClicked -= HandleClicked;
        adProvider.InterstitialAdHidden -= HandleHidden;
        adProvider.InterstitialAdFailedToDisplay -= HandleFailedToDisplay;
    }
}
