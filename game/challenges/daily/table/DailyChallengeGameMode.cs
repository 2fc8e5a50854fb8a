/*
 * Runs a visit to the daily challenge and starts the challenge of a day. Enter pushes the game
 * screen, then opens the calendar or goes straight to today's challenge. StartDailyChallenge looks
 * up the day's data and leaves the rest to Start, which creates the game, plays the notebook's
 * animation and connects the game to the table. If the help pages are shown on the straight way
 * in, the start waits in StartDcAfterOnBoarding until they close.
 */
using Engine;
using KestRune;
using KestRune.Analytics;
using Kestrune.Logging;
using static Blackjack.DailyChallenges.DailyChallengeNotebook;

namespace Blackjack.DailyChallenges;

/// <summary>The visit to the daily challenge: it opens the notebook, and starts the challenge of a day.</summary>
public sealed class DailyChallengeGameMode : GameMode
{
    /// <summary>The game type in the daily challenge's analytics events.</summary>
    public const string ReportedAs = "daily_challenge";

    const string CalendarOpen = "daily_challenge_calendar_open";

    /// <summary>
    /// Null while a different game mode is the current one.
    /// </summary>
    public static new DailyChallengeGameMode? Instance => GameMode.Instance as DailyChallengeGameMode;

    public override GameType Type => GameType.DailyChallenge;

    /// <summary>Null before the first start.</summary>
    public new DailyChallengeGame? Game { get; set; }

    /// <summary>The start of the challenge, while it waits for the help pages to close.</summary>
    Action? StartDcAfterOnBoarding { get; set; }

    static DailyChallengeTableController TableController => DailyChallengeTableController.Instance;

    static DailyChallengeNotebook Notebook => TableController.Notebook;

    static DailyChallengesProgress Progress => DailyChallengeManager.DailyChallengesProgress;

    public override async Task Enter(GameModeArgs args)
    {
        ReportVisit(args.Source);
        // Today is played straight away only if the setting asks for it, no attempt was made today
        // and the lookup finds data. Otherwise today is null, and the visit begins at the
        // calendar.
        var today = DailyChallengeManager.DcStraightToToday && Progress.TodayAttemptsNumber == 0 ? LookUp(DailyChallengeManager.Today) : null;
        SkinController.SetupDailyChallengeModeSkin();
        ChipsController.Initialize(PlayerProfile, "");
        CameraModeSwitcher.Instance.EnableDailyChallengeController(skipIntro: today != null);
        // Must be on the stack before a challenge starts, because Start looks for it there with
        // First, which throws if there is none.
        Navigation.Push<DailyChallengesGameScreen, DailyChallengeGameScreenIntent>(
            new(PlayerProfile, TableController, DailyChallengeManager, QuestManager, HapticFeedbackManager));
        Notebook.TodayTooltip.Initialize(DailyChallengeManager);
        Notebook.TodayTooltip.RequestTodayTooltip();

        var showOnBoarding = Progress.NotAttemptedAnyChallengeYet;
        if (today == null)
        {
            DailyChallengesCalendarScreen.Open(DailyChallengeManager.GetTheMostRecentAvailableDay());
            Notebook.Show(skipIntro: false, showOnBoarding, TableController).Forget();
        }
        else
        {
            await GoStraightTo(today, args.Push, showOnBoarding);
        }
        Progress.LogCalendarLastOpenedDate();
    }

    public override Task Quit()
    {
        // Disabled before the notebook closes, so that code waiting on an animation finds
        // ActiveAndEnabled false and stops.
        TableController.Enabled = false;
        return Notebook.Close(inBackground: false);
    }

    /// <returns>False when the bank has nothing to play; everything then stays as it is.</returns>
    public bool StartDailyChallenge(DateTime date, bool fromPush, bool straightIn)
    {
        // The lookup comes before any change, so the caller learns at once whether there is a
        // challenge, while Start carries on by itself.
        if (LookUp(date) is not { } challenge) return false;
        // A push outranks the way in: with fromPush and straightIn both true, the source is Push.
        var source = fromPush ? DailyChallengeSource.Push : straightIn ? DailyChallengeSource.GameScreen : DailyChallengeSource.Calendar;
        Start(challenge, source).Forget();
        return true;
    }

    protected override void OnStart() => Notebook.OnBoardingView.Closed += OnBoardingClosed;

    static void ReportVisit(string? source)
    {
        SDK.Analytics.LogEvent(CalendarOpen);
        SDK.Analytics.LogEvent(new Event
        {
            Name = "Screen_Shown",
            GameType = ReportedAs,
            ScreenName = CalendarOpen,
            Payload = new() { ["source"] = source },
        });
    }

    /// <summary>
    /// Turns invalid data into null, so that callers have one check for nothing to play. Other
    /// exceptions pass through.
    /// </summary>
    static DailyChallengeDayData? LookUp(DateTime date)
    {
        try
        {
            return DailyChallengeManager.GetDailyChallengeData(date);
        }
        catch (InvalidDataException error)
        {
            // With packaged challenges known to be spoilt the error is expected, and is kept out
            // of the log.
            if (!BlackjackConfig.PackagedChallengesAreSpoilt) Log.Error($"[BJ-SYSTEM] {error.Message}");
            return null;
        }
    }

    async Task GoStraightTo(DailyChallengeDayData today, bool fromPush, bool showOnBoarding)
    {
        // Both pages are filled before the notebook appears, since no calendar screen was opened
        // on this way in. The minimum date stands for no day just won.
        Notebook.ProgressView.Initialize(today.Day, today.Rounds.Count);
        Notebook.CalendarView.Initialize(DailyChallengeManager, today.Day, DateTime.MinValue, Notebook);
        // Set before Show is awaited: the help pages may close before it returns, and
        // OnBoardingClosed would then find nothing to start.
        StartDcAfterOnBoarding = showOnBoarding ? StartToday : null;
        await Notebook.Show(skipIntro: true, showOnBoarding, TableController);
        // Without help pages the start happens here; with them it is left to OnBoardingClosed, so
        // the challenge doesn't start twice.
        if (!showOnBoarding) StartToday();

        void StartToday() => StartDailyChallenge(DailyChallengeManager.Today, fromPush, straightIn: true);
    }

    async void OnBoardingClosed()
    {
        // The help pages can also close when no start is waiting, and then there is nothing to do
        // here. Clearing the property before the animation keeps a second close from starting the
        // challenge again.
        if (StartDcAfterOnBoarding is not { } start) return;
        StartDcAfterOnBoarding = null;

        // Move the camera now. The start of the challenge would do so only after this animation, when the first card is already flying.
        CameraModeSwitcher.Instance.SwitchToChallengeMode();
        await Notebook.PlayAnimation(Animation.BackToProgressIntro);
        if (ActiveAndEnabled) start();
    }

    async Task Start(DailyChallengeDayData challenge, DailyChallengeSource source)
    {
        var table = TableController;
        // Takes away the old cards and unsubscribes the table from the previous game before a new
        // one replaces it.
        table.Disable();
        var game = Game = new DailyChallengeGame(challenge, BasicStrategy, Progress, GameSettings);
        table.Notebook.ProgressView.Initialize(game.ChallengeDay, challenge.Rounds.Count);
        table.Notebook.ReplayView.SetViewActive(false);
        await table.Notebook.PlayAnimation(Animation.StartChallenge);
        // The player may have left during the animation.
        if (!table.ActiveAndEnabled) return;

        table.Notebook.TodayTooltip.HideTodayTooltip();
        var screen = Navigation.Stack.OfType<DailyChallengesGameScreen>().First();
        // Subscribes the table to the game, so it must come before StartNewGame, or the first
        // events of the round would go unseen.
        table.Initialize(game, screen, DailyChallengeManager, GameSettings, HapticFeedbackManager);
        BlackjackAnalytics.Instance.LogDailyChallengeStart(game.ChallengeDay, game.ChallengeId, source);
        new Action<DailyChallengeGame>(QuestManager.OnDailyChallengeGameStarted).SafeInvoke(game);
        game.StartNewGame();
    }
}
