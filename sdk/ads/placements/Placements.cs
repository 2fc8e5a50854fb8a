using Engine;

namespace Kestrune.Ads;

/// <summary>All places at which an ad may come: those of the game, and one for testers that no rule applies to.</summary>
public static class Placements
{
    internal const string AlwaysShowId = "debug_always_show";

    static readonly PerGame<IReadOnlyList<InterstitialPlacement>> interstitials = new(() => [InterstitialAlwaysShow]);
    static readonly PerGame<IReadOnlyList<RewardedVideoPlacement>> rewardedVideos = new(() => [RewardedVideoAlwaysShow]);

    public static InterstitialPlacement InterstitialAlwaysShow => new(AlwaysShowId);

    public static RewardedVideoPlacement RewardedVideoAlwaysShow => new(AlwaysShowId);

    public static IReadOnlyList<InterstitialPlacement> AllInterstitialPlacements => interstitials.Value;

    public static IReadOnlyList<RewardedVideoPlacement> AllRewardedVideoPlacements => rewardedVideos.Value;

    /// <summary>The SDK knows no game, so the game says what its places are.</summary>
    public static void Declare(IEnumerable<InterstitialPlacement> forInterstitials, IEnumerable<RewardedVideoPlacement> forRewardedVideos)
    {
        interstitials.Value = [.. forInterstitials, InterstitialAlwaysShow];
        rewardedVideos.Value = [.. forRewardedVideos, RewardedVideoAlwaysShow];
    }
}
