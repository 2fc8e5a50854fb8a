using Engine;
using KestRune;
using Kestrune.Ads;

namespace Blackjack;

/// <summary>An ad that comes before the player has played a hand, and so is made up for with chips.</summary>
public abstract class PaidInterstitial : Component
{
    /// <summary>Until then there is nobody to pay, and nobody knows whether ads were bought off.</summary>
    protected static bool PlayerIsLoaded => GameHost.Current.PlayerProfile != null;

    protected static void Show(InterstitialPlacement placement)
    {
        if (!SDK.Ads.ShowInterstitial(placement).WasShown) return;
        BlackjackApplication.Instance.AddChips(BlackjackConfig.AmountOfCoinsPerVideo, RewardOption.None, visualize: true);
    }
}
