using Engine;
using KestRune;
using Kestrune.Ads;

namespace Blackjack;

/// <summary>An interstitial that comes before the player has played a hand, and is compensated with chips.</summary>
public abstract class PaidInterstitial : Component
{
    protected static bool MayCome => BlackjackApplication.Instance.HasLaunched && BlackjackApplication.TableIsUncovered;

    protected static void Show(InterstitialPlacement placement)
    {
        if (!SDK.Ads.ShowInterstitial(placement).WasShown) return;
        BlackjackApplication.Instance.AddChips(BlackjackConfig.AmountOfCoinsPerVideo, RewardOption.None, visualize: true);
    }
}
