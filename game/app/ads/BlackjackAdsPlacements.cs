/*
 * Holds the shared objects that name a place for an ad, interstitials apart from rewarded videos,
 * and the ad code passes one of them with a request. The constructor of BlackjackAds calls
 * Declare, which registers both groups before that manager can be asked for an ad.
 */
using Kestrune.Ads;

namespace Blackjack;

/// <summary>The places in the game where an ad may come.</summary>
public static class BlackjackAdsPlacements
{
    /// <summary>
    /// Tried after a won challenge when FirstDcWinInterstitial does not apply or its request did
    /// not succeed.
    /// </summary>
    public static readonly InterstitialPlacement DcWinInterstitial = new("all_dc_wins");
    public static readonly InterstitialPlacement DefaultInterstitial = new("interstitial");
    public static readonly InterstitialPlacement FirstDcWinInterstitial = new("first_dc_win");
    public static readonly InterstitialPlacement AppStartInterstitial = new("app_start");
    public static readonly InterstitialPlacement AppResumeInterstitial = new("app_resume");

    public static readonly RewardedVideoPlacement TopUpRewardedPlacement = new("topup");
    public static readonly RewardedVideoPlacement DcWonRewardedPlacement = new("daily_challenge_won");
    public static readonly RewardedVideoPlacement DcReplayRewardedPlacement = new("daily_challenge_replay");
    public static readonly RewardedVideoPlacement BonusRewardedPlacement = new("bonus");
    public static readonly RewardedVideoPlacement ShopRewardedPlacement = new("shop");

    /// <summary>
    /// A placement added above must be listed here too, in the array of its own kind.
    /// </summary>
    internal static void Declare() => Placements.Declare(
        [DcWinInterstitial, DefaultInterstitial, FirstDcWinInterstitial, AppStartInterstitial, AppResumeInterstitial],
        [TopUpRewardedPlacement, DcWonRewardedPlacement, DcReplayRewardedPlacement, BonusRewardedPlacement, ShopRewardedPlacement]);
}
