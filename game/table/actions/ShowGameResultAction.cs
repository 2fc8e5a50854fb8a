/*
 * Clears the hint and the playing buttons away, then shows the banner, sound and vibration that
 * belong to the hand's result. The step finishes when the screen reports that the banner's
 * animation has played, not when the sound or the pulses end.
 */
using Engine;

namespace Blackjack;

/// <summary>Tells the player how a hand has ended, and waits until the banner has gone.</summary>
public sealed class ShowGameResultAction(
    HandState handState,
    long winningsValue,
    GameScreen gameScreen,
    SoundContainer soundContainer,
    HapticFeedbackManager hapticFeedbackManager) : BlackjackAction
{
    const int BlackjackPulses = 3;

    static readonly TimeSpan PulseTime = TimeSpan.FromMilliseconds(200);

    public override void Execute()
    {
        // Subscribed before the banner is shown, so that its end cannot be missed.
        gameScreen.ShowHandResultAnimationPlayed += OnBannerGone;
        gameScreen.SetHintTooltipStatus(false);
        gameScreen.SetButtonActive(MainScreenButton.Hint, false);
        gameScreen.SetButtonActive(MainScreenButton.Hit, false);
        gameScreen.SetButtonActive(MainScreenButton.Split, false);
        gameScreen.SetButtonActive(MainScreenButton.Double, false);
        gameScreen.SetButtonActive(MainScreenButton.Stand, false);
        BackgroundMusic.Instance.StepBackForResult();
        ShowBanner();
    }

    void ShowBanner()
    {
        // A new state needs a case here: without one no banner appears, and it is the banner's end
        // that finishes the step. The winnings are used just for Won and Blackjack.
        switch (handState)
        {
            case HandState.Busted:
                gameScreen.ShowBusted();
                soundContainer.Busted.Play();
                hapticFeedbackManager.Trigger("hand_lose");
                break;
            case HandState.Won:
                gameScreen.ShowWon(winningsValue);
                soundContainer.Won.Play();
                hapticFeedbackManager.Trigger("hand_win");
                break;
            case HandState.Push:
                gameScreen.ShowPush();
                soundContainer.Push.Play();
                hapticFeedbackManager.Trigger("hand_push");
                break;
            case HandState.Blackjack:
                gameScreen.ShowBlackjack(winningsValue);
                soundContainer.Blackjack.Play();
                // Not awaited, so the pulses run beside the banner and do not delay the step.
                Pulse().Forget();
                break;
            case HandState.Lost:
                gameScreen.ShowLost();
                soundContainer.Busted.Play();
                hapticFeedbackManager.Trigger("hand_lose");
                break;
            case HandState.InsuranceLost:
                gameScreen.ShowInsuranceLost();
                soundContainer.Busted.Play();
                hapticFeedbackManager.Trigger("hand_lose");
                break;
        }
    }

    async Task Pulse()
    {
        for (var i = 0; i < BlackjackPulses; i++)
        {
            // No wait before the first pulse: three pulses come at about 0, 200 and 400
            // milliseconds.
            if (i > 0) await RunningGame.Current.Clock.Delay(PulseTime);
            hapticFeedbackManager.Trigger("blackjack_animation");
        }
    }

    void OnBannerGone()
    {
        // The screen is used by other steps too; a handler left on it would finish this step again
        // at the next banner.
        gameScreen.ShowHandResultAnimationPlayed -= OnBannerGone;
        FinishExecution();
    }
}
