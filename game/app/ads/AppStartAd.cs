using KestRune;
using KestRune.UI;

namespace Blackjack;

/// <summary>Asks once in a run for the ad of the start, as soon as one is loaded.</summary>
public sealed class AppStartAd : PaidInterstitial
{
    bool wasShown;

    // A gift may have come with the start. The screens take no input while its chips fall.
    static bool ChipsAreFalling => BlackjackApplication.Navigation is NavigationScreen { InputEnabled: false };

    protected override void OnUpdate()
    {
        if (wasShown || !MayCome || ChipsAreFalling || !SDK.Ads.HasCachedInterstitial) return;
        wasShown = true;
        Show(BlackjackAdsPlacements.AppStartInterstitial);
    }
}
