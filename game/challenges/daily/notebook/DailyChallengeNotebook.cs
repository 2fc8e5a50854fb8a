using Engine;
using static Blackjack.DailyChallenges.NotebookMotions;

namespace Blackjack.DailyChallenges;

/// <summary>The notebook on the table of the daily challenge. It plays its animations, with the camera, and holds input off meanwhile.</summary>
public sealed class DailyChallengeNotebook(Animator baseAnimator, Animator pageFlipAnimator, OpenPages pages) : Component
{
    const int OrientationLayer = 1;

    static readonly TimeSpan LookAgainAfter = TimeSpan.FromMilliseconds(10);

    DailyChallengeTableController? table;

    public enum Animation
    {
        StartChallenge = 0,
        EndChallenge = 1,
        ReplayChallenge = 2,
        BackToCalendar = 3,
        BackToShowReplay = 4,
        BackToProgressIntro = 5,
        Close = 6,
        CloseInBackground = 7,
        Show = 8,
        OnBoarding = 9,
    }

    public required CalendarView CalendarView { get; init; }

    public required DailyChallengeProgressView ProgressView { get; init; }

    public required DailyChallengeReplayView ReplayView { get; init; }

    public required DailyChallengeOnBoardingView OnBoardingView { get; init; }

    public required DailyChallengeTooltipActivator TodayTooltip { get; init; }

    /// <summary>Slides onto the table, open at the help pages or at the calendar; without the intro it turns on to the challenge.</summary>
    public async Task Show(bool skipIntro, bool showOnBoarding, DailyChallengeTableController table)
    {
        this.table = table;
        pages.OpenAt(showOnBoarding ? Spread.Help : Spread.Calendar);
        baseAnimator.SetBool(OnScreen, true);
        Object.Active = true;
        await Game.Clock.Delay(LookAgainAfter);

        baseAnimator.SetBool(CanSkipIntro, skipIntro);
        baseAnimator.SetBool(FirstTimeViewOnBoarding, showOnBoarding);
        if (showOnBoarding) OnBoardingView.ViewEnabled = true;
        await PlayAnimation(Animation.Show);
        if (!this.Exists()) return;

        baseAnimator.ResetTrigger(CanSkipIntro);
        baseAnimator.ResetTrigger(FirstTimeViewOnBoarding);
        RewardVisualizer.Instance.OnStarted += OnRewardingStarted;
        RewardVisualizer.Instance.OnEnded += OnRewardingEnded;
    }

    public Task Close(bool inBackground) => PlayAnimation(inBackground ? Animation.CloseInBackground : Animation.Close);

    /// <summary>Ends with the animation, or with the notebook.</summary>
    public async Task PlayAnimation(Animation anim)
    {
        if (!ActiveAndEnabled) return;
        if (anim is Animation.StartChallenge or Animation.ReplayChallenge) CameraModeSwitcher.Instance.SwitchToChallengeMode();
        if (anim is Animation.EndChallenge or Animation.Show) CameraModeSwitcher.Instance.SwitchToNotebookMode();

        var (trigger, states) = Plan(anim);
        baseAnimator.SetTrigger(trigger);
        do
        {
            // Repeated in every frame, because others block input with the same key and may release it meanwhile.
            BlackjackApplication.Navigation.DisableInput();
            await Game.Clock.Delay(LookAgainAfter);
        }
        while (this.Exists() && states.Any(baseAnimator.Current().Is));

        BlackjackApplication.Navigation.EnableInput();
        baseAnimator.ResetTrigger(trigger);
    }

    public void FlipPage(NotebookPage page) => pageFlipAnimator.SetTrigger(page == NotebookPage.Next ? FlipNext : FlipPrevious);

    /// <summary>Decides where the end of a challenge leads: to the calendar, or to the replay page.</summary>
    public void SetWinStatus(bool playerWon) => baseAnimator.SetBool(DailyChallengeWon, playerWon);

    /// <summary>How far the notebook's pose follows the shape of the window.</summary>
    public void SetOrientationLayerWeight(float weight) => baseAnimator.SetLayerWeight(OrientationLayer, weight);

    protected override void OnStart() => OnBoardingView.Initialize(this);

    protected override void OnDestroyed()
    {
        if (table == null) return;
        RewardVisualizer.Instance.OnStarted -= OnRewardingStarted;
        RewardVisualizer.Instance.OnEnded -= OnRewardingEnded;
    }

    static NotebookAnimation Plan(Animation anim) => anim switch
    {
        Animation.StartChallenge => new(StartDailyChallenge, [CalendarIdle, ShowProgress, ShowProgressFromReplay, ProgressIntro]),
        Animation.EndChallenge => new(EndDailyChallenge, [ProgressIdle, ProgressOutro, ShowCalendar]),
        Animation.ReplayChallenge => new(Replay, [ShowReplay, ShowProgressFromReplay, ProgressIntro]),
        Animation.BackToCalendar => new(BackToCalendar, [ShowReplay, ShowCalendar]),
        Animation.BackToShowReplay => new(BackToShowReplay, [HelpOfReplay]),
        Animation.BackToProgressIntro => new(BackToProgressIntro, [HelpBeforeChallenge, ProgressIntro]),
        Animation.Close => new(NotebookMotions.Close, [CalendarIdle, ShowReplay, Closing]),
        Animation.CloseInBackground => new(CloseInBackground, [CalendarIdle, ShowReplay, Closing]),
        Animation.Show => new(NotebookMotions.Show, [Off, NotebookMotions.Show, Open]),
        Animation.OnBoarding => new(ShowOnBoarding, [CalendarIdle, ShowReplay, ToHelp]),
        _ => throw new ArgumentOutOfRangeException(nameof(anim)),
    };

    // Outside a challenge the notebook lies where the chips land.
    void OnRewardingStarted()
    {
        if (!table!.GameInProgress) baseAnimator.SetBool(OnScreen, false);
    }

    void OnRewardingEnded() => baseAnimator.SetBool(OnScreen, true);

    /// <summary>What starts an animation, and the states in which it counts as playing.</summary>
    sealed record NotebookAnimation(string Trigger, string[] States);
}
