/*
 * Answers each request at once with a failure, so that a caller waiting for a load is never left
 * hanging.
 */
namespace Kestrune.Ads;

/// <summary>A source that has no ads.</summary>
public sealed class DummyAdProvider : AdProvider
{
    public override string Name => "dummy";

    /// <summary>
    /// The failure is raised before this method returns, and names the ad unit so that listeners
    /// can tell which load ended.
    /// </summary>
    public override void RequestInterstitial(string adUnitId, float cpmFloor, IAdUnitSettings? settings) =>
        InterstitialAdFailedToLoad?.Invoke(new ErrorInfo { AdUnitId = adUnitId });

    public override void ShowInterstitial(string adUnitId, Action callback) => throw new InvalidOperationException("No ad is loaded.");

    public override void RequestRewardedVideo(string adUnitId, float cpmFloor, IAdUnitSettings? settings) =>
        RewardedAdFailedToLoad?.Invoke(new ErrorInfo { AdUnitId = adUnitId });

    /// <summary>
    /// Reports at once that no reward was earned.
    /// </summary>
    public override void ShowRewardedVideo(string adUnitId, Action<bool> callback) => callback(false);
}
