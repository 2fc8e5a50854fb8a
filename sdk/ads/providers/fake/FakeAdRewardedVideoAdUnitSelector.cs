/*
 * Offers the fake rewarded video unit as its own, and the interstitial one only when the
 * configuration's flag is exactly true.
 */
namespace Kestrune.Ads.Fake;

/// <inheritdoc/>
public sealed class FakeAdRewardedVideoAdUnitSelector(FakeAdProvider fakeAdProvider, IAdUnitSelector selector)
    : FakeAdUnitSelector(fakeAdProvider, selector)
{
    protected override IAdUnit Own => Provider.RewardedVideoAdUnit;

    protected override IAdUnit? Borrowed => Provider.AdsConfig.EnableInterstitialInsteadRewarded == true ? Provider.InterstitialAdUnit : null;
}
