/*
 * Plays one downloaded video over the whole screen and tells its owner what happens through
 * events. Play connects the film to the picture, hides the close button and starts two routines;
 * these and the film's end all lead to ShowCloseButton. The close button and a tap only raise
 * Closed and Clicked. The owner has to call Close, which stops the film and destroys the texture
 * and the object.
 */
using System.Numerics;
using Engine;
using Kestrune.Logging;
using static Kestrune.Ads.KestruneAds.KestruneAdProvider;

namespace Kestrune.Ads.KestruneAds;

/// <summary>Plays a house ad. Its close button comes after the ad's delay, at its end, or when the picture stands still.</summary>
public sealed class VideoCanvas(Picture videoDisplay, Button closeButton, MoviePlayer videoPlayer) : CoveringScreen
{
    const float CheckInterval = 0.1f;
    const float LongestStandstill = 3;

    readonly Picture videoDisplay = videoDisplay;
    readonly Button closeButton = closeButton;
    readonly MoviePlayer videoPlayer = videoPlayer;
    readonly ILogger logger = Log.Logger;

    public event Action? Played;

    public event Action? Closed;

    public event Action<string>? Errored;

    public event Action? Clicked;

    bool HasShownCloseButton => closeButton.Object.Active;

    public void Play(string localVideoUrl, float closeDelay)
    {
        // Player and picture share this one texture, so what the player draws is what is seen.
        // Close destroys it.
        videoDisplay.Texture = videoPlayer.Target = new Texture("HouseVideo", 1, 1, static _ => { });
        videoPlayer.Ended += OnLoopReached;
        videoPlayer.Errored += message => Errored?.Invoke(message);
        videoPlayer.Url = "file://" + localVideoUrl;
        closeButton.Object.Active = false;
        Object.Active = true;
        StartRoutine(CheckVideoTime(closeDelay));
        StartRoutine(WatchForStandstill());
        videoPlayer.Play();
        Played?.Invoke();
    }

    public void Close()
    {
        videoPlayer.Stop();
        videoPlayer.Target?.Destroy();
        Object.Destroy();
    }

    public void RequestClose() => Closed?.Invoke();

    public void RequestClick() => Clicked?.Invoke();

    protected override void Back()
    {
        // Until the button is there, going back does nothing; otherwise it would be a way round
        // the ad's delay.
        if (HasShownCloseButton) RequestClose();
    }

    // As large as the window allows without changing its shape.
    protected override void OnLateUpdate()
    {
        if (videoDisplay.Texture is not { } film) return;
        var room = Object.Place().Size;
        // The smaller ratio wins, as the larger would push the film over an edge. A film of 1920
        // by 1080 in a room of 1080 by 1920 is scaled by 0.5625, to 1080 by 607.5.
        videoDisplay.Object.Place().Size = new Vector2(film.Width, film.Height) * Math.Min(room.X / film.Width, room.Y / film.Height);
    }

    IEnumerator<Wait?> CheckVideoTime(float delay)
    {
        while (videoPlayer is not { IsPlaying: true, Frame: > 0 }) yield return null;
        // The delay counts from the first frames played and not from the call of Play, so the time
        // for loading is not part of it.
        var start = Game.Clock.GameSeconds;
        var interval = Wait.Seconds(CheckInterval);
        // If the film stops before the delay is over, this routine ends, and the button is left to
        // the film's end or the watch for a standstill.
        while (videoPlayer.IsPlaying && !HasShownCloseButton)
        {
            var elapsed = (float)(Game.Clock.GameSeconds - start);
            if (elapsed >= delay) ShowCloseButton($"after {elapsed} seconds");
            yield return interval;
        }
    }

    // In real time, but in small steps, so that a while with the window hidden is no standstill.
    IEnumerator<Wait?> WatchForStandstill()
    {
        var interval = Wait.RealSeconds(CheckInterval);
        for (var still = 0f; still < LongestStandstill;)
        {
            var frame = videoPlayer.Frame;
            yield return interval;
            // About thirty checks in a row on the same frame make up the three seconds; a single
            // new frame starts the count again.
            still = videoPlayer.Frame == frame ? still + CheckInterval : 0;
        }

        ShowCloseButton("because the video does not play");
    }

    void OnLoopReached() => ShowCloseButton("at video end");

    void ShowCloseButton(string reason)
    {
        // Several triggers can come for one film. The first wins, and the log names only that
        // reason.
        if (HasShownCloseButton) return;
        logger.Info?.Log($"{Prefix} Showing close button {reason}");
        closeButton.Object.Active = true;
    }
}
