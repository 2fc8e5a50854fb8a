using Engine;
using KestRune;
using Kestrune.Ads;

namespace Blackjack;

/// <summary>An interstitial that comes before the player has played a hand, and is compensated with chips.</summary>
public abstract class PaidInterstitial : Component
{
    /// <summary>Before that, no chips can be paid, and it is not known whether the player has bought ad removal.</summary>
    protected static bool PlayerIsLoaded => GameHost.Current.PlayerProfile != null;

    protected static void Show(InterstitialPlacement placement)
    {
        if (!SDK.Ads.ShowInterstitial(placement).WasShown) return;
        BlackjackApplication.Instance.AddChips(BlackjackConfig.AmountOfCoinsPerVideo, RewardOption.None, visualize: true);
    }
}
