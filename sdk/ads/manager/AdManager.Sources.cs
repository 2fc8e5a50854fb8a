using Kestrune.Logging;

namespace Kestrune.Ads;

/// <content>Where the ads come from.</content>
public partial class AdManager
{
    /// <summary>The primary one, which also serves banners. There is none until the start has got that far.</summary>
    public AdProvider? AdProvider { get; private set; }

    /// <summary>In the order in which they start, the primary one first.</summary>
    public List<AdProvider> AdProviders { get; } = [];

    public void ShowDebugScreen() => Log.Error("[RORIDU][Ads] Failed to show debug screen. Not an internal test user.");

    IInterstitialController CreateInterstitialController() => new DefaultInterstitialController(AdsConfigManager);

    void CreateAdProviders() => AdProviders.Add(AdProvider = AdProviderFactory.Create());
}
