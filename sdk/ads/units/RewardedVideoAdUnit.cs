/*
 * Connects the shared life cycle to the provider's rewarded events and calls. It differs from the
 * interstitial unit in two ways: the result of a show comes from the provider, and no network
 * multiplier enters the rank.
 */
namespace Kestrune.Ads;

/// <summary>A unit for ads that the player asks for: the provider says whether the reward was earned.</summary>
public sealed class RewardedVideoAdUnit : FullScreenAdUnit
{
    public RewardedVideoAdUnit(
        AdProvider adProvider,
        AnalyticsHelper analyticsHelper,
        PublisherSignals publisherSignals,
        AdStats stats,
        string? tag,
        IAdUnitSettings settings)
        : base(AdFormat.Rewarded, adProvider, analyticsHelper, publisherSignals, stats, tag, settings)
    {
        // The handlers are inherited and the same as for interstitials; only the events differ.
        // Whatever is added here must be removed in Unsubscribe too.
        adProvider.RewardedAdLoaded += HandleLoaded;
        adProvider.RewardedAdFailedToLoad += HandleFailedToLoad;
        adProvider.RewardedAdExpired += HandleExpired;
        adProvider.RewardedAdShown += HandleShown;
        adProvider.RewardedAdClicked += HandleClicked;
        adProvider.RewardedAdHidden += HandleHidden;
        adProvider.RewardedAdFailedToDisplay += HandleFailedToDisplay;
    }

    /// <summary>
    /// Revenue 10 with a multiplier of 1.2 ranks as 12. An interstitial compared with it in a
    /// shared list may also carry a network factor.
    /// </summary>
    public override double RankingRevenue => AdInfo.Revenue * Settings.RevenueMultiplier;

    public override string RankingRevenueDescription => $"{AdInfo.Revenue} * {Settings.RevenueMultiplier}";

    public override void CheckIfExpired() => adProvider.CheckIfRewardedVideoExpired(AdUnitId, this);

    protected override int CountRequest() => ++stats.Runtime.RewardedVideoRequestCount;

    protected override void RequestAtProvider() => adProvider.RequestRewardedVideo(AdUnitId, CpmFloor, Settings);

    /// <summary>
    /// The provider's own result is passed on unchanged, so FailedToDisplay plays no part in it.
    /// </summary>
    protected override void ShowAtProvider(Action<bool> callback) => adProvider.ShowRewardedVideo(AdUnitId, callback);

    protected override void Unsubscribe()
    {
        adProvider.RewardedAdLoaded -= HandleLoaded;
        adProvider.RewardedAdFailedToLoad -= HandleFailedToLoad;
        adProvider.RewardedAdExpired -= HandleExpired;
        adProvider.RewardedAdShown -= HandleShown;
        adProvider.RewardedAdClicked -= HandleClicked;
        adProvider.RewardedAdHidden -= HandleHidden;
        adProvider.RewardedAdFailedToDisplay -= HandleFailedToDisplay;
    }
}
