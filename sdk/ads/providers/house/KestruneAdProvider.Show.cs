/*
 * Carries a house ad from the request to show it to the answer its caller gets. Start settles the
 * creative and its downloaded file, and Play hands them to the video player with callbacks bound
 * to this one HouseShow. From there the player leads to OnClicked, OnClosed or OnErrored. The
 * result travels in the show's own Caller, which is finished on success and failure alike.
 */
using Engine;

namespace Kestrune.Ads.KestruneAds;

public sealed partial class KestruneAdProvider
{
    public override void ShowInterstitial(string adUnitId, Action callback)
    {
        var show = new HouseShow(adUnitId, Rewarded: false);
        show.Caller.Begin(callback);
        // Only a show that started is counted; RequestInterstitial compares this count with the
        // session's limit.
        if (Start(show, ref selectedInterstitialCreative)) interstitialImpressionsThisSession++;
    }

    public override void ShowRewardedVideo(string adUnitId, Action<bool> callback)
    {
        var show = new HouseShow(adUnitId, Rewarded: true);
        show.Caller.Begin(callback);
        Start(show, ref selectedRewardedVideoCreative);
    }

    /// <summary>False when nothing is shown; the caller has been called back then.</summary>
    bool Start(HouseShow show, ref KestruneCreative? selected)
    {
        // This message stands both when no creative can be chosen and when the chosen one has no
        // downloaded file.
        var failure = "No valid creative selected";
        try
        {
            // The field is null after a configuration update dropped the creative. The ref
            // parameter puts the new choice into that same field.
            if (selected == null)
            {
                logger.Info?.Log($"{Prefix} Selected {show.Format} creative was invalidated, selecting another one");
                selected = SelectCreativeByProbability();
            }

            if (selected != null && videoDownloader.DownloadedFilePaths.TryGetValue(selected.VideoUrl!, out var file))
            {
                Play(show, selected, file);
                return true;
            }
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            // A listener of the shown event can throw when the canvas is already up, so it is
            // taken down before the failure is reported.
            videoPlayer.Stop();
            failure = $"Error showing {show.Format} ad";
        }

        // Report the failure first: an interstitial's unit takes a callback without one for a success.
        show.Caller.FinishAfter(() => TellOfFailure(show, failure));
        return false;
    }

    void Play(HouseShow show, KestruneCreative creative, string file)
    {
        logger.Info?.Log($"{Prefix} Using creative{(show.Rewarded ? " for rewarded" : "")}: Id={creative.Id}, URL={creative.VideoUrl}, "
            + $"RedirectURL={creative.RedirectUrl}, CloseDelay={creative.CloseButtonDelayTime}");
        // The same details go with each notice of this show, even if the slot selects another
        // creative in the meantime.
        var ad = Describe(show.AdUnitId, creative);
        videoPlayer.Play(file, creative.RedirectUrl, creative.CloseButtonDelayTime,
            () => OnClicked(show, ad), watched => OnClosed(show, ad, watched), message => OnErrored(show, creative, ad, message));
        (show.Rewarded ? RewardedAdShown : InterstitialAdShown)?.Invoke(ad);
    }

    void TellOfFailure(HouseShow show, string message) =>
        (show.Rewarded ? RewardedAdFailedToDisplay : InterstitialAdFailedToDisplay)?.Invoke(Error(show.AdUnitId, message));

    void OnClicked(HouseShow show, AdInfo ad)
    {
        logger.Info?.Log($"[RORIDU][Ads][KestruneAd] {(show.Rewarded ? "Rewarded" : "Interstitial")} clicked, opening URL");
        (show.Rewarded ? RewardedAdClicked : InterstitialAdClicked)?.Invoke(ad);
    }

    /// <summary>
    /// Listeners get the failure and then the hidden notice, and the caller's result is false, so a
    /// broken film earns no reward.
    /// </summary>
    void OnErrored(HouseShow show, KestruneCreative creative, AdInfo ad, string message)
    {
        // This comes before the notice, because the slot chooses its next creative on that.
        videoDownloader.Replace(creative.VideoUrl!);
        Guard.Run(() => TellOfFailure(show, message));
        OnClosed(show, ad, watched: false);
    }

    void OnClosed(HouseShow show, AdInfo ad, bool watched)
    {
        // Set before the listeners run, so that the Finish on the error path carries the same
        // result.
        show.Caller.Result = watched;
        try
        {
            (show.Rewarded ? RewardedAdHidden : InterstitialAdHidden)?.Invoke(ad);
            show.Caller.Finish();
        }
        catch (Exception error)
        {
            RunningGame.Current.Journal.Exception(error);
            logger.Error?.Log($"{Prefix} Error closing {(show.Rewarded ? "rewarded video" : "interstitial")}: {error}");
            // A listener that throws skips the Finish above, and without this one the caller would
            // be left waiting.
            show.Caller.Finish();
        }
    }

    /// <summary>Each show has its own caller, so that one which begins inside the end of another loses nothing.</summary>
    sealed record HouseShow(string AdUnitId, bool Rewarded)
    {
        public ShowCallback Caller { get; } = new();

        public string Format => Rewarded ? "rewarded" : "interstitial";
    }
}
