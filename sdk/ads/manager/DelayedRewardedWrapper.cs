using Kestrune.Logging;

namespace Kestrune.Ads;

/// <summary>A rewarded video that was loaded when the game asked.</summary>
sealed class DelayedRewardedWrapper(AdManager adManager, AdOpportunity adOpportunity) : IDelayedAdWrapper
{
    public AdShowResult Show()
    {
        Log.Info($"[RORIDU][Ads] DelayedRewardedWrapper.Show({adOpportunity.Placement})");
        return adManager.ShowRewardedVideoInternal(adOpportunity);
    }
}
