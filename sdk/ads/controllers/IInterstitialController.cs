namespace Kestrune.Ads;

/// <summary>Decides whether an interstitial may come.</summary>
public interface IInterstitialController
{
    void Init();

    bool PlacementEnabled(InterstitialPlacement placement);

    /// <summary>Called once for each request to show one, after the candidates have been ranked.</summary>
    bool ShouldShow(AdOpportunity adOpportunity);
}
