/*
 * Ranks the rewarded units, and adds the interstitial ones only while a configuration exists that
 * enables it.
 */
namespace Kestrune.Ads;

/// <summary>The candidates for a rewarded video.</summary>
public sealed class RewardedVideoAdUnitSelector(AdManager adManager)
    : AdUnitSelector(adManager.RewardedVideoAdSlotLoaders, adManager.InterstitialAdSlotLoaders, AdFormat.Interstitial.Name)
{
    protected override bool MayBorrow => adManager.Config is { EnableInterstitialInsteadRewarded: true };
}
