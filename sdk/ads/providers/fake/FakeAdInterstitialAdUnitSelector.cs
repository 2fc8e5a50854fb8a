/*
 * Names the fake interstitial as its own unit, and lends the fake rewarded one if the config says
 * true; an unset value lends nothing.
 */
namespace Kestrune.Ads.Fake;

/// <inheritdoc/>
public sealed class FakeAdInterstitialAdUnitSelector(FakeAdProvider fakeAdProvider, IAdUnitSelector selector)
    : FakeAdUnitSelector(fakeAdProvider, selector)
{
    protected override IAdUnit Own => Provider.InterstitialAdUnit;

    protected override IAdUnit? Borrowed => Provider.AdsConfig.EnableRewardedInsteadInterstitial == true ? Provider.RewardedVideoAdUnit : null;
}
