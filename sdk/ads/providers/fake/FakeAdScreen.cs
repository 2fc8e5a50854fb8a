/*
 * Stands in for a real ad of either format. Create builds the screen and adds it to the first
 * scene, and one of the two public setup methods must follow to fill the texts and store the
 * callbacks. Closing in whatever way ends in End, which hands the outcome to the stored close
 * callback.
 */
using Engine;

namespace Kestrune.Ads.Fake;

/// <summary>Is shown in the place of an ad, and lets a tester choose how it ends.</summary>
public sealed class FakeAdScreen(Label adTypeInfoText, Label placementInfoText, SceneObject closeWithNoRewardButton) : CoveringScreen
{
    readonly Label adTypeInfoText = adTypeInfoText;
    readonly Label placementInfoText = placementInfoText;
    readonly SceneObject closeWithNoRewardButton = closeWithNoRewardButton;
    Action? clickCallback;
    Action<bool>? closeCallback;

    public static FakeAdScreen Create()
    {
        var screen = FakeAdScreenTemplate.Build(Game.Style);
        Game.Scenes.First.Add(screen.Object);
        return screen;
    }

    public void SetupForInterstitial(string? placementName, Action click, Action close)
    {
        Setup(AdType.Interstitial, placementName, click);
        // An interstitial's caller takes no outcome, so the reward flag is dropped here.
        closeCallback = _ => close();
    }

    public void SetupForRewardedVideo(string? placementName, Action click, Action<bool> close)
    {
        Setup(AdType.RewardedVideo, placementName, click);
        closeCallback = close;
    }

    public void Close() => End(rewarded: true);

    public void CloseWithNoReward() => End(rewarded: false);

    public void AdClicked() => clickCallback?.Invoke();

    protected override void Back() => CloseWithNoReward();

    void Setup(AdType adType, string? placementName, Action click)
    {
        adTypeInfoText.Text = $"Fake {adType}";
        placementInfoText.Text = $"Placement: {placementName}";
        closeWithNoRewardButton.Active = adType == AdType.RewardedVideo;
        clickCallback = click;
    }

    void End(bool rewarded)
    {
        // Destroy comes before the callback, so that a callback which throws cannot keep the
        // screen from being destroyed.
        Object.Destroy();
        closeCallback?.Invoke(rewarded);
    }
}
