/*
 * Ranks the interstitial units, and adds the rewarded ones only while a configuration exists that
 * enables it.
 */
namespace Kestrune.Ads;

/// <summary>The candidates for an interstitial.</summary>
public sealed class InterstitialAdUnitSelector(AdManager adManager)
    : AdUnitSelector(adManager.InterstitialAdSlotLoaders, adManager.RewardedVideoAdSlotLoaders, AdFormat.Rewarded.Name)
{
    protected override bool MayBorrow => adManager.Config is { EnableRewardedInsteadInterstitial: true };
}
