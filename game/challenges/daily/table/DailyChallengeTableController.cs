using Engine;
using KestRune.UI;
using Kestrune.Platform.Extra;

namespace Blackjack.DailyChallenges;

/// <summary>
/// Stands between the rules of a challenge, which decide at once, and the table, which needs time to show it. While it has steps to
/// show the screens take no input. Which event becomes which steps is in DailyChallengeTableController.Events.cs.
/// </summary>
public sealed partial class DailyChallengeTableController : SceneSingleton<DailyChallengeTableController>
{
    static readonly TimeSpan LookAgainAfter = TimeSpan.FromMilliseconds(10);

    readonly ActionQueue gameActions;
    readonly Dictionary<Hand, HandView> hands = [];
    DailyChallengeGame? game;
    DailyChallengesGameScreen gameScreen = null!;
    GameSettings gameSettings = null!;
    DailyChallengeManager dailyChallengeManager = null!;
    HapticFeedbackManager hapticFeedbackManager = null!;
    ChallengeReward? reward;

    public DailyChallengeTableController() => gameActions = new(OnStepRunning) { EndInJournal = "Finished" };

    public required DailyChallengeNotebook Notebook { get; init; }

    public required Transform DealerHandPivot { get; init; }

    public required Transform PlayerHandPivot { get; init; }

    public required Transform ShoePivot { get; init; }

    public required SceneObject HandTemplate { get; init; }

    public required DiscardPile DiscardPile { get; init; }

    /// <summary>From the first card until the end has been shown; leaving meanwhile needs a confirmation.</summary>
    public bool GameInProgress { get; set; }

    /// <summary>The challenge is won, but the player has not seen that yet, nor the reward.</summary>
    public bool WinIsToBeShown { get; set; }

    /// <summary>Writes to the journal what the queue of steps does.</summary>
    public bool LogActionExecution
    {
        get => gameActions.LogActionExecution;
        set => gameActions.LogActionExecution = value;
    }

    public DateTime ChallengeDay => game!.ChallengeDay;

    public int CurrentGameRound => game?.CurrentRound ?? 0;

    public DailyChallengeProgressView ProgressView => Notebook.ProgressView;

    static INavigation Navigation => BlackjackApplication.Navigation;

    public void Initialize(
        DailyChallengeGame dailyChallengeGame,
        DailyChallengesGameScreen screen,
        DailyChallengeManager dailyChallengeManager,
        GameSettings settings,
        HapticFeedbackManager hapticFeedbackManager)
    {
        (game, gameScreen, gameSettings) = (dailyChallengeGame, screen, settings);
        this.dailyChallengeManager = dailyChallengeManager;
        this.hapticFeedbackManager = hapticFeedbackManager;
        Subscribe(game);
    }

    /// <summary>Clears the table, and stops listening to the last challenge.</summary>
    public void Disable()
    {
        DestroyCards();
        DiscardPile.Clear();
        GameInProgress = WinIsToBeShown = false;
        if (game != null) Unsubscribe(game);
    }

    public void DestroyCards()
    {
        foreach (var view in hands.Values) view.Object.Destroy();
        hands.Clear();
    }

    public void SubmitAnswer(Answer answer) => game!.SubmitAnswer(answer);

    public void Replay(bool fromStart)
    {
        BlackjackAnalytics.Instance.LogDailyChallengeStart(ChallengeDay, game!.ChallengeId, DailyChallengeSource.Replay);
        if (fromStart) game.StartNewGame();
        else game.RestartCurrentRound();
    }

    public void ClearProgressView(bool clearAll)
    {
        if (clearAll) ProgressView.ResetState();
        else ProgressView.ResetRoundState(CurrentGameRound);
    }

    public void EndGameCleanup()
    {
        GameInProgress = false;
        hands.Clear();
    }

    /// <summary>Lets the running step end. Those that wait are dropped, since their cards are about to be taken away.</summary>
    public async void InterruptTheGame()
    {
        gameActions.DropWaiting();
        while (ActiveAndEnabled && !gameActions.IsEmpty) await Game.Clock.Delay(LookAgainAfter);
        GameInProgress = false;
    }

    public void AddAction(BlackjackAction action)
    {
        gameActions.Add(action);
        Navigation.DisableInput();
    }

    protected override void OnUpdate()
    {
        // Others block input with the same key, and may release it in the middle of a step.
        if (!gameActions.IsEmpty && Navigation.Stack[^1] == gameScreen) Navigation.DisableInput();
        gameActions.Run();
    }

    protected override void OnDestroyed()
    {
        Disable();
        if (reward?.Pay() == true) ChallengeReward.Report(reward.Chips);
        Navigation.EnableInput();
    }

    void OnStepRunning(bool running)
    {
        gameScreen.LockUI = running;
        if (ActiveAndEnabled && !gameActions.IsEmpty) Navigation.DisableInput();
        else Navigation.EnableInput();
    }
}
