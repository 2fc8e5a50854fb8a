using Blackjack.Look;
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack.DailyChallenges;

/// <summary>Shows the chips that a challenge has paid, and pays as many again for a video. It closes with true when it has.</summary>
public sealed class DailyChallengeRewardScreen : UIScreen<DailyChallengeRewardScreenIntent>
{
    const string ScreenName = "daily_challenge_reward_popup";

    bool chosen;

    public required ControlSkin Chips { get; init; }

    public required IShowsText ChipsAmount { get; init; }

    public required IShowsText X1ChipsAmount { get; init; }

    public required IShowsText X2ChipsAmount { get; init; }

    public required KestruneButton AdButton { get; init; }

    public void OnClaimClicked()
    {
        if (Choose("claim")) Close();
    }

    public void OnDoubleRewardClicked()
    {
        if (!Choose("ad")) return;
        BlackjackApplication.Instance.BlackjackAds.ShowRewardedVideo(BlackjackAdsPlacements.DcWonRewardedPlacement, OnVideoEnded, Intent.ChipsCount);
    }

    public override void OnAndroidBackPressed()
    {
        if (AndroidBackClosesScreen) OnClaimClicked();
    }

    public override UIScreenAnalyticsEvent ScreenShownEvent() => new() { GameType = DailyChallengeGameMode.ReportedAs, ScreenName = ScreenName };

    // This screen opens in the middle of a table step that blocks input, so input is blocked again when it closes.
    public override void OnClose()
    {
        base.OnClose();
        if (DailyChallengeTableController.Instance.Exists()) Navigation.DisableInput();
    }

    protected override void OnScreenLoading()
    {
        var chips = TextExtensions.GetDelimiterFormattedNumber(Intent.ChipsCount);
        Chips.Look = ChipPile.AddingUpTo(Game.Style.Fonts, Intent.ChipsCount).Look;
        ChipsAmount.Text = chips;
        X1ChipsAmount.Text = new Term("Text/DailyChallenges_ClaimMask").With(chips);
        X2ChipsAmount.Text = new Term("Text/DailyChallenges_DoubleMask").With(TextExtensions.GetDelimiterFormattedNumber(Intent.ChipsCount * 2));
    }

    protected override void OnScreenLoaded() => Navigation.EnableInput();

    protected override void OnUpdate() => AdButton.Interactable = SDK.Ads.HasCachedRewardedVideo;

    /// <summary>Only the first press counts.</summary>
    bool Choose(string element)
    {
        if (chosen) return false;
        chosen = true;
        BlackjackAnalytics.Instance.LogScreenInteraction(element, ScreenName, DailyChallengeGameMode.ReportedAs);
        return true;
    }

    async void OnVideoEnded(bool completed)
    {
        // Paid here, since the screen takes a while to close, and a move may have closed it already.
        if (completed) BlackjackApplication.Instance.AddChips(Intent.ChipsCount, RewardOption.None, visualize: false);
        closeTaskResult = completed;

        // A gift may have opened during the video, and closing takes whichever screen is on top.
        while (this.Exists() && Navigation.Stack is not [.., DailyChallengeRewardScreen]) await Game.Clock.NextFrame();
        if (this.Exists()) Close();
    }
}
