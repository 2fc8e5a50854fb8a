using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>An interstitial that the rules have let through.</summary>
sealed class DelayedInterstitialWrapper(AdManager adManager, AdOpportunity adOpportunity) : IDelayedAdWrapper
{
    public AdShowResult Show()
    {
        Log.Info($"[RORIDU][Ads] DelayedInterstitialWrapper.Show({adOpportunity.Placement})");
        return adManager.ShowInterstitialInternal(adOpportunity);
    }
}
