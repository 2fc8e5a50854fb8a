/*
 * Makes the ad providers and fixes their order. During the start, CreateAdProviders fills the
 * list, which the start then goes through and in which units' providers are looked up by name.
 * PutFakeAdsFirst comes later and wraps the selector of each format in one that also knows the
 * fake provider.
 */
using Kestrune.Ads.Fake;
using Kestrune.Ads.KestruneAds;

namespace Kestrune.Ads;

/// <content>Where the ads come from.</content>
public partial class AdManager
{
    /// <summary>The primary provider, which also serves banners. Null until the start has made it.</summary>
    public AdProvider? AdProvider { get; private set; }

    /// <summary>In the order in which they start, the primary one first.</summary>
    public List<AdProvider> AdProviders { get; } = [];

    /// <summary>Is made together with the primary provider.</summary>
    public FakeAdProvider FakeAdProvider { get; private set; } = null!;

    public void ShowDebugScreen() => DebugScreen.Show(this);

    /// <summary>
    /// An override of this or of a creator below puts another provider in the same place of the
    /// order.
    /// </summary>
    protected virtual AdProvider CreateMetaAdProvider() => new MetaAdProvider();

    protected virtual AdProvider CreateLiftoffAdProvider() => new LiftoffAdProvider();

    protected virtual AdProvider CreateInMobiAdProvider() => new InMobiAdProvider();

    protected virtual AdProvider CreateGoogleAdProvider() => new GoogleAdProvider();

    protected virtual FakeAdProvider CreateFakeAdProvider() => new();

    protected virtual AdProvider CreateKestruneAdProvider() => new KestruneAdProvider();

    protected virtual AdProvider CreateMolocoAdProvider() => new MolocoAdProvider();

    IInterstitialController CreateInterstitialController() =>
        new MLAdCheckInterstitialController(this, AnalyticsHelper, new DefaultInterstitialController(AdsConfigManager));

    /// <summary>
    /// The arguments are evaluated and added from left to right, so the primary provider starts
    /// first and wins when ProviderNamed meets two of one name.
    /// </summary>
    void CreateAdProviders() => AdProviders.AddRange(
        AdProvider = AdProviderFactory.Create(),
        CreateGoogleAdProvider(),
        CreateMetaAdProvider(),
        CreateLiftoffAdProvider(),
        CreateInMobiAdProvider(),
        CreateMolocoAdProvider(),
        FakeAdProvider = CreateFakeAdProvider(),
        CreateKestruneAdProvider());

    void PutFakeAdsFirst()
    {
        // Running this before InitAdLoaders would lose the wrappers, as that method assigns the
        // selectors anew.
        interstitialSelector = new FakeAdInterstitialAdUnitSelector(FakeAdProvider, interstitialSelector);
        rewardedVideoSelector = new FakeAdRewardedVideoAdUnitSelector(FakeAdProvider, rewardedVideoSelector);
    }
}
