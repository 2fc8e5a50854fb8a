using Engine;

namespace Kestrune.Ads.KestruneAds;

/// <summary>Puts one house ad on the screen in the place of the banner, and opens its link when it is tapped.</summary>
public sealed class VideoPlayer(AdManager adManager)
{
    VideoCanvas? videoCanvas;

    /// <summary>Closing with the button always counts as watched, since the button appears only after the required time.</summary>
    public void Play(string videoUrl, string? redirectUrl, float closeDelay, Action onClickedCallback,
        Action<bool> onClosedCallback, Action<string> onErrorCallback)
    {
        var game = RunningGame.Current;
        videoCanvas = VideoCanvasTemplate.Build(game.Style);
        videoCanvas.Object.Active = false;
        game.Scenes.First.Add(videoCanvas.Object);
        videoCanvas.Played += adManager.SuppressBanner;
        videoCanvas.Closed += () =>
        {
            Stop();
            onClosedCallback(true);
        };
        videoCanvas.Clicked += () =>
        {
            if (WebAddress.IsOne(redirectUrl)) game.Device.OpenAddress(redirectUrl);
            onClickedCallback();
        };
        videoCanvas.Errored += message =>
        {
            Stop();
            onErrorCallback(message);
        };
        videoCanvas.Play(videoUrl, closeDelay);
    }

    /// <summary>Takes the ad off the screen without calling its caller back.</summary>
    public void Stop()
    {
        if (!videoCanvas.Exists()) return;
        Guard.Run(adManager.UnsuppressBanner);
        videoCanvas.Close();
    }
}
