using Engine;
using KestRune;
using Kestrune.Logging;

namespace Blackjack;

/// <summary>Asks the store for its review dialog, a moment after one of the rounds chosen for that was won.</summary>
public sealed class RateUsController : Component
{
    const string ShownSetting = "Blackjack_ReviewPromptShown";

    public float delayBetweenWinAndRateUsPopup = 1.2f;

    /// <summary>Raised when the store has been asked, whatever came of it.</summary>
    public event Action? Shown;

    /// <summary>The game never sets it, since the store does not tell whether it showed anything.</summary>
    public static bool neverShowAgain
    {
        get => Game.Settings.GetInt(ShownSetting) > 0;
        set => Game.Settings.SetInt(ShownSetting, value ? 1 : 0);
    }

    public static bool CanShowPrompt(int gameCount, bool gameWon)
    {
        var rounds = BlackjackConfig.PromptForReviewAfterHands;
        Log.Logger.Info?.Log($"RateUsController - CanShowPrompt({gameCount}, {gameWon})");
        Log.Logger.Info?.Log(
            $"RateUsController - BlackjackConfig.PromptForReviewAfterHands = {(rounds == null ? "NULL" : $"[{string.Join(", ", rounds)}]")}");
        if (!neverShowAgain) return gameWon && rounds != null && rounds.Contains(gameCount);
        Log.Info("RateUsController - Already shown");
        return false;
    }

    public void Show() => StartRoutine(WaitAndShowRateUs());

    IEnumerator<Wait?> WaitAndShowRateUs()
    {
        yield return Wait.Seconds(delayBetweenWinAndRateUsPopup);
        Log.Info("RateUsController - Show");

        // The table waits for the event, so it is raised after a failed request too.
        new Action(NativeReviewRequest.RequestReview).SafeInvoke();
        Shown?.Invoke();
    }
}
