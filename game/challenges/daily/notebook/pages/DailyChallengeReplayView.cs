using Blackjack.Look;
using Engine;

namespace Blackjack.DailyChallenges;

/// <summary>The page after a lost challenge: once more, or back to the calendar.</summary>
public sealed class DailyChallengeReplayView(PagePlate replayButton) : Component
{
    DailyChallengeTableController table = null!;

    public event Action? ReplayButtonClicked;

    public event Action? BackToCalendarButtonClicked;

    /// <summary>The page waits for the player's choice.</summary>
    public bool ViewEnabled { get; private set; }

    public void Initialize(DailyChallengeTableController table) => this.table = table;

    public void SetViewActive(bool status) => ViewEnabled = status;

    public void OnClickReplayButton() => ReplayButtonClicked?.Invoke();

    public void OnClickBackToCalendarButton() => BackToCalendarButtonClicked?.Invoke();

    protected override void OnUpdate()
    {
        if (ViewEnabled) replayButton.Icon = ChallengeAds.IconBefore(table.ChallengeDay);
    }
}
