using Kestrune.Ads;

namespace Blackjack;

/// <summary>The places in the game where an ad may come.</summary>
public static class BlackjackAdsPlacements
{
    public static InterstitialPlacement DefaultInterstitial => new("interstitial");
}
