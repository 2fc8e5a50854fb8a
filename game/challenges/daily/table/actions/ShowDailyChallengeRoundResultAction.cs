/*
 * Reveals the outcome of one daily challenge round: it waits, marks the round in the progress
 * view, then plays sound and haptics. A won challenge finishes the action at once, while any other
 * outcome finishes it only when the screen reports that its banner has been shown.
 */
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>After a moment of suspense the answer is noted, and the player learns whether it was right.</summary>
public sealed class ShowDailyChallengeRoundResultAction(
    RoundProgressInfo info,
    DailyChallengeProgressView progressView,
    DailyChallengesGameScreen gameScreen,
    SoundContainer soundContainer,
    HapticFeedbackManager hapticFeedbackManager) : BlackjackAction
{
    static readonly TimeSpan Suspense = TimeSpan.FromSeconds(1);

    public override async void Execute()
    {
        await RunningGame.Current.Clock.Delay(Suspense);
        // The view can disappear during the wait, so it is checked again before anything is
        // touched.
        if (!progressView.Exists()) return;
        progressView.SetStatusForRound(info);

        // A wrong answer in the last round is no win and takes the banner path.
        var won = info is { IsAnswerRight: true, IsLastRound: true };
        if (won)
        {
            BackgroundMusic.Instance.StepBackForFanfare(seconds: 2.6f);

            // The last step of the challenge shows that banner.
            FinishExecution();
        }
        else
        {
            BackgroundMusic.Instance.StepBackForResult();
            // Subscribed before the banner is started, so that its end cannot be missed.
            gameScreen.ShowRoundResultAnimationPlayed += OnBannerShown;
            gameScreen.ShowRoundResult(info.IsAnswerRight, info.IsLastRound);
        }

        (won ? soundContainer.DailyChallengeWonSfx : info.IsAnswerRight ? soundContainer.Won : soundContainer.Busted).Play();
        hapticFeedbackManager.Trigger(info.IsAnswerRight ? "dc_correct_action" : "dc_incorrect_action");
    }

    void OnBannerShown()
    {
        // The screen outlasts this action, and a later banner would otherwise finish it a second
        // time.
        gameScreen.ShowRoundResultAnimationPlayed -= OnBannerShown;
        FinishExecution();
    }
}
