using KestRune;

namespace Blackjack;

/// <summary>Asks once in a run for the ad of the start, as soon as one is loaded.</summary>
public sealed class AppStartAd : PaidInterstitial
{
    bool wasShown;

    protected override void OnUpdate()
    {
        if (wasShown || !MayCome || !BlackjackApplication.TableIsAtRest || !SDK.Ads.HasCachedInterstitial) return;
        wasShown = true;
        Show(BlackjackAdsPlacements.AppStartInterstitial);
    }
}
