/*
 * Offers chips in one of three states: a video button, a free button, or a countdown to the next
 * free chips. Loading reads the amounts and the wait from the configuration; OnUpdate then picks
 * the state and rewrites the view only when it changes. Either button closes the screen, and a
 * video's chips are added later by AdCompleted.
 */
using System.Globalization;
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Logging;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Gives chips for a video while there is one, and otherwise for free, with a wait between.</summary>
public sealed class AddCoinsScreen : UIScreen<EmptyIntent>
{
    public required IShowsText messageLabel;
    public required SceneObject adButton;
    public required SceneObject freeButton;
    public required IShowsText adButtonLabel;
    public required IShowsText freeButtonLabel;
    public required SceneObject timerGroup;
    public required IShowsText timerLabel;

    long adChipsAmount;
    long freeChipsAmount;
    int timerValue;
    (bool Video, long SecondsLeft)? shown;

    /// <summary>
    /// Zero or less means that free chips are due: with a timer of 300 and the last gift 100
    /// seconds ago, 200 seconds remain.
    /// </summary>
    TimeSpan TimeLeft => TimeSpan.FromSeconds(timerValue) - (Game.Clock.UtcNow - FreeChips.Instance.LastTime);

    public void OnClickGetAdChips()
    {
        BlackjackApplication.Instance.BlackjackAds.ShowRewardedVideo(BlackjackAdsPlacements.TopUpRewardedPlacement, AdCompleted, adChipsAmount);
        Close();
    }

    public void OnClickFreeChips()
    {
        // The time is checked again at the click; one that comes too early only closes the screen.
        if (TimeLeft <= TimeSpan.Zero)
        {
            FreeChips.Instance.Give(freeChipsAmount);
            Log.Info("[Blackjack][Ads] Add free coins without an Ad.");
        }

        Close();
    }

    /// <summary>The screen keeps its content while it fades out.</summary>
    public override void OnClose() => Enabled = false;

    protected override void OnScreenLoading()
    {
        base.OnScreenLoading();
        timerValue = BlackjackConfig.TimerForCoinsWithoutAds;
        adChipsAmount = BlackjackConfig.AmountOfCoinsPerVideo;
        freeChipsAmount = BlackjackConfig.AmountOfCoinsWithoutAds;
        adButtonLabel.Text = Localization.Mask.AddCoinsScreenButtonGetChips.With(adChipsAmount.GetDelimiterFormattedNumber());
        freeButtonLabel.Text = Localization.Mask.AddCoinsScreenButtonGetChips.With(freeChipsAmount.GetDelimiterFormattedNumber());
        // Fills the view at once; shown is still null on the first load, so the comparison there
        // cannot skip it.
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        // While one has yet to answer, no other video can be shown.
        var (video, left) = (adChipsAmount > 0 && SDK.Ads is { HasCachedRewardedVideo: true, IsShowingAd: false }, TimeLeft);
        var waiting = !video && left > TimeSpan.Zero;
        // Whole seconds, so 61.9 and 61.2 left count as the same state and the labels are not
        // rewritten. No wait is -1, which differs from the 0 of the last second.
        var now = (video, waiting ? (long)left.TotalSeconds : -1);
        if (now == shown) return;
        shown = now;
        adButton.Active = video;
        freeButton.Active = !video && !waiting;
        timerGroup.Active = waiting;
        if (waiting) timerLabel.Text = Minutes(left);
        messageLabel.Text = video
            ? Localization.Mask.AddCoinsScreenAdBody.With(adChipsAmount.GetDelimiterFormattedNumber())
            : Localization.Mask.AddCoinsScreenFreeBody.With(freeChipsAmount.GetDelimiterFormattedNumber(), Minutes(TimeSpan.FromSeconds(timerValue)));
    }

    static string Minutes(TimeSpan time) => time.ToString(@"mm\:ss", CultureInfo.InvariantCulture);

    /// <summary>Called when the screen has long been closed.</summary>
    void AdCompleted(bool shown)
    {
        // The parameter hides the field of the same name. The amount is still in its field after
        // the close and equals what was passed to the video.
        if (shown) BlackjackApplication.Instance.AddChips(adChipsAmount, RewardOption.None, visualize: true);
    }
}
