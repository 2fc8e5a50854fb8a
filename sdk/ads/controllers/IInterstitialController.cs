namespace Kestrune.Ads;

/// <summary>Decides whether an interstitial may come.</summary>
public interface IInterstitialController
{
    void Init();

    bool PlacementEnabled(InterstitialPlacement placement);

    /// <summary>Is asked once for each wish to show one, when the candidates are in their order.</summary>
    bool ShouldShow(AdOpportunity adOpportunity);
}
