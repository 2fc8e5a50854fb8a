using Engine;

namespace Kestrune.Ads;

/// <summary>
/// Sees to it that every load ends: one that throws, or gets no answer for a minute, has failed. Otherwise its ad unit would be
/// loading for good, and the units behind it in its slot would never get their turn.
/// </summary>
sealed class LoadWatch
{
    static readonly TimeSpan LongestLoad = TimeSpan.FromMinutes(1);

    readonly Dictionary<string, object> running = [];
    readonly Action<ErrorInfo> failed;

    LoadWatch(Action<ErrorInfo> failed) => this.failed = failed;

    public static LoadWatch OfInterstitials(AdProvider provider)
    {
        var watch = new LoadWatch(error => provider.InterstitialAdFailedToLoad?.Invoke(error));
        provider.InterstitialAdLoaded += ad => watch.Answered(ad.AdUnitId);
        provider.InterstitialAdFailedToLoad += error => watch.Answered(error.AdUnitId);
        return watch;
    }

    public static LoadWatch OfRewardedVideos(AdProvider provider)
    {
        var watch = new LoadWatch(error => provider.RewardedAdFailedToLoad?.Invoke(error));
        provider.RewardedAdLoaded += ad => watch.Answered(ad.AdUnitId);
        provider.RewardedAdFailedToLoad += error => watch.Answered(error.AdUnitId);
        return watch;
    }

    public async void Run(string adUnitId, Action load)
    {
        var own = running[adUnitId] = new object();
        try
        {
            load();
        }
        catch (Exception error)
        {
            Fail(adUnitId, error);
            return;
        }

        await RunningGame.Current.Clock.DelayAwake(LongestLoad);
        if (running.GetValueOrDefault(adUnitId) == own) Fail(adUnitId, $"No answer within {LongestLoad.TotalSeconds} seconds");
    }

    public void Fail(string adUnitId, Exception error)
    {
        RunningGame.Current.Journal.Exception(error);
        Fail(adUnitId, $"Exception with message: \"{error.Message}\"");
    }

    public void Fail(string adUnitId, string message, string? auctionId = null) =>
        Guard.Run(() => failed(new ErrorInfo { AdUnitId = adUnitId, Message = message, AuctionId = auctionId }));

    void Answered(string? adUnitId) => running.Remove(adUnitId ?? "");
}
