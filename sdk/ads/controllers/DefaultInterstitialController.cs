namespace Kestrune.Ads;

/// <summary>Leaves the decision on interstitials to the rules of the configuration.</summary>
public sealed class DefaultInterstitialController(AdsConfigManager adsConfigManager) : IInterstitialController
{
    public void Init() => adsConfigManager.Init();

    public bool PlacementEnabled(InterstitialPlacement placement) => adsConfigManager.PlacementEnabled(placement);

    public bool ShouldShow(AdOpportunity adOpportunity) => adsConfigManager.CheckIfInterstitialAvailable(adOpportunity);
}
