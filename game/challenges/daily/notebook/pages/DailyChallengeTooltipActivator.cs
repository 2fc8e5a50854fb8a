/*
 * Shows or hides the slip on request and keeps its text in the current language. Initialize has to
 * come first: without a manager no text is written, and a request leaves the slip hidden. Today's
 * attempts are counted only at the moment of a request, so a later attempt does not hide the slip
 * by itself.
 */
using Engine;
using Kestrune.Platform.Extra;

namespace Blackjack.DailyChallenges;

/// <summary>The slip of paper that names today's reward, until the player has tried something today.</summary>
public sealed class DailyChallengeTooltipActivator(SceneObject todayTooltip, IShowsText tooltipMessageLabel) : Component
{
    DailyChallengeManager? dailyChallengeManager;

    public void Initialize(DailyChallengeManager dailyChallengeManager)
    {
        this.dailyChallengeManager = dailyChallengeManager;
        OnLocalize();
    }

    public void RequestTodayTooltip() =>
        todayTooltip.Active = dailyChallengeManager is { DcOn: true, DailyChallengesProgress.TodayAttemptsNumber: 0 };

    public void HideTodayTooltip() => todayTooltip.Active = false;

    protected override void OnCreated() => Game.Translations.Changed += OnLocalize;

    protected override void OnDestroyed() => Game.Translations.Changed -= OnLocalize;

    void OnLocalize()
    {
        // The language may change before Initialize, which then writes the text itself.
        if (dailyChallengeManager == null) return;
        var reward = TextExtensions.GetDelimiterFormattedNumber(dailyChallengeManager.DcReward);
        tooltipMessageLabel.Text = Localization.Mask.DailyChallengesTooltipMessageMask.With(reward);
    }
}
