using Kestrune.Ads;

namespace Blackjack;

/// <summary>Decides when an ad may come between two hands. There are none yet.</summary>
public sealed class BlackjackAds : NoAds
{
    /// <summary>An ad has covered the game.</summary>
    public event Action? InterstitialShown
    {
        add { }
        remove { }
    }

    public bool FirstAdShown => false;

    public void IncrementDeals()
    {
    }

    /// <summary>True when an ad was asked for.</summary>
    public bool TryShowInterstitial(AdConditions conditions, InterstitialPlacement placement) => false;
}
