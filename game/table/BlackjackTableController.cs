/*
 * Binds one game, profile and screen to the table in Initialize and lets them go in OnDestroyed;
 * subscriptions made in the one have to be undone in the other. The button methods pass the
 * player's choice straight to the rules and then close the turn by clearing WaitingForPlayerTurn.
 * What follows on the table waits in gameActions, which OnUpdate runs and which sets LockUI on the
 * screen through a callback. The hands dictionary leads from a hand of the rules to its view, and
 * lookups, score updates and teardown go through it.
 */
using Engine;
using KestRune;
using Kestrune.Logging;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>
/// Stands between the rules, which decide at once, and the table, which needs time to show it. Every event of the rules becomes
/// steps in a queue, and one step runs at a time. Which event becomes what is in BlackjackTableController.Events.cs, rounds
/// begin and end in BlackjackTableController.Rounds.cs, and bets are made in BlackjackTableController.Betting.cs.
/// </summary>
public sealed partial class BlackjackTableController : SceneSingleton<BlackjackTableController>
{
    const float SplitMoveTime = 0.5f;

    readonly TablePlaces places;
    readonly TablePieces pieces;
    readonly HintController hintController;
    readonly ActionQueue gameActions;
    readonly Dictionary<Hand, HandView> hands = [];
    BlackjackGame game = null!;
    PlayerProfile playerProfile = null!;
    GameSettings gameSettings = null!;
    GameScreen gameScreen = null!;
    HapticFeedbackManager hapticFeedbackManager = null!;
    DailyChallengeManager dailyChallengeManager = null!;
    ChipStack? insuranceChipStack;
    bool levelReached;

    public BlackjackTableController(TablePlaces places, TablePieces pieces, HintController hintController)
    {
        this.places = places;
        this.pieces = pieces;
        this.hintController = hintController;
        // The callback reads gameScreen when it is called, not here, so the queue can be made
        // before Initialize has set the field. The queue must not report a lock before that.
        gameActions = new(locked => gameScreen.LockUI = locked);
    }

    /// <summary>The hands have reached their places after a split.</summary>
    public event Action? HandsParentMoved;

    /// <summary>The player's action buttons are live.</summary>
    public bool WaitingForPlayerTurn { get; set; }

    public bool WaitingForBet { get; private set; }

    /// <summary>No step is running or queued.</summary>
    public bool HasShownAll => gameActions.IsEmpty;

    public bool Active { get; private set; }

    public bool IsShuffling => places.Shuffler.InUse;

    /// <summary>Writes to the journal what the queue of steps does.</summary>
    public bool LogActionExecution
    {
        get => gameActions.LogActionExecution;
        set => gameActions.LogActionExecution = value;
    }

    static SoundContainer Sounds => SoundContainer.Instance;

    static ChipsController Chips => ChipsController.Instance;

    /// <summary>Takes over a table for a visit of the player.</summary>
    public void Initialize(
        BlackjackGame game,
        PlayerProfile profile,
        GameScreen screen,
        GameSettings settings,
        HapticFeedbackManager haptics,
        DailyChallengeManager dailyChallenges)
    {
        this.game = game;
        playerProfile = profile;
        gameScreen = screen;
        gameSettings = settings;
        hapticFeedbackManager = haptics;
        dailyChallengeManager = dailyChallenges;

        // These handlers, the chip handler and Subscribe are undone in OnDestroyed. A second call
        // without that in between would make OnLevelUp and the others run twice for one event.
        playerProfile.LevelUp += OnLevelUp;
        gameSettings.Changed += OnSettingsChanged;
        places.DecalView.SetupTableSprite(settings, game);
        hintController.Initialize(game, settings, profile, screen, BlackjackApplication.Instance.BasicStrategy);
        Chips.ChipClicked += OnChipClicked;
        Subscribe();

        gameScreen.ShowWaitingForBet(true);
        Chips.SetArrowsVisibility(true);
        Active = true;
    }

    public HandView? GetHandView(Hand hand)
    {
        if (hands.TryGetValue(hand, out var view)) return view;
        Log.Error("[BJ-GAMEPLAY] Trying to get a hand view on UI, but this hand is not created on 3D");
        return null;
    }

    /// <summary>
    /// Throws when no dealer's hand is on the table, because First finds nothing.
    /// </summary>
    public HandView GetDealersHandView() => hands.First(static hand => !hand.Key.IsPlayerHand).Value;

    public IReadOnlyList<HandView> GetAllPlayersHandViews() =>
        [.. hands.Where(static hand => hand.Key.IsPlayerHand).Select(static hand => hand.Value)];

    public void Hit()
    {
        SDK.Analytics.LogEvent("Hit_Click");
        game.PlayerHit();
        // The rules run first and the turn closes afterwards, so a true that a handler sets during
        // PlayerHit would be lost. The other player actions keep the same order.
        WaitingForPlayerTurn = false;
    }

    public void Stand()
    {
        SDK.Analytics.LogEvent("Stand_Click");
        game.PlayerStand();
        // Has to follow PlayerStand, since only hands that already count as stood get their text
        // renewed.
        UpdateHandsScore();
        WaitingForPlayerTurn = false;
    }

    public void DoubleDown()
    {
        game.PlayerDoubleDown();
        WaitingForPlayerTurn = false;
    }

    public void Split()
    {
        game.PlayerSplit();
        WaitingForPlayerTurn = false;
    }

    /// <summary>Offers what costs chips as soon as the player can pay for it, also in the middle of a turn.</summary>
    public void UpdatePaidActions()
    {
        if (!WaitingForPlayerTurn) return;
        gameScreen.SetButtonActive(MainScreenButton.Split, game.SplitAllowed);
        gameScreen.SetButtonActive(MainScreenButton.Double, game.DoubleAllowed);
    }

    public void ShowHint()
    {
        hintController.ShowHint(auto: false);
        SDK.Analytics.LogEvent("Hint_Used");
    }

    /// <summary>The player's answer about insurance.</summary>
    public void SetInsurance(bool yes)
    {
        // Chips appear only when the player can pay; with a bet of 100 the stack is worth 50. The
        // answer itself reaches the rules either way. The chips' step is queued before
        // PlayerSetInsurance, so it stands ahead of steps which that call adds.
        if (yes && game.CanPayInsurance)
        {
            insuranceChipStack = CreateChipStackOfAmount(game.CurrentBet / 2);
            insuranceChipStack.SetTextLabelInsurance();
            gameActions.Add(new PlaceInsuranceChipsAction(insuranceChipStack, places.InsuranceChipsPivot));
        }

        SDK.Analytics.LogEvent(yes ? "Insure_Yes_Click" : "Insure_No_Click");
        hintController.InsuranceHint = false;
        game.PlayerSetInsurance(yes);
        WaitingForPlayerTurn = false;
    }

    /// <summary>Makes room for the second hand.</summary>
    public void MoveHandsOnSplit()
    {
        // The goal depends on the window's shape at this moment. The tweaks and HandsParentMoved
        // wait for the end of the move, half a second later, so a listener finds the hands at
        // rest.
        var target = Game.Screen.IsWide ? places.LandscapePlayerHandsSplitPosition : places.PortraitPlayerHandsSplitPosition;
        places.PlayerHandsParent.MoveLocal(target.LocalPosition, SplitMoveTime, Ease.OutQuint).Then(() =>
        {
            places.SplitTweaks.SetActive(true);
            HandsParentMoved?.Invoke();
        });
    }

    public ShuffleDeckAction CreateShuffleAction() =>
        new(places.YellowCard, places.ShoeShufflePivot, places.DiscardPile, places.Shuffler, places.ShoeCardsObjects);

    public void PlaceYellowCardOnTable() => places.YellowCard.Position = places.YellowCardOnTablePivot.Position;

    public ShowGameResultAction CreateGameResultAction(HandState state, long winnings) =>
        new(state, winnings, gameScreen, Sounds, hapticFeedbackManager);

    protected override void OnUpdate() => gameActions.Run();

    protected override void OnDestroyed()
    {
        Active = false;
        foreach (var view in hands.Values)
        {
            // A view may already be gone when the scene is torn down, and then it is only logged.
            if (view.Exists()) view.Object.Destroy();
            else Log.Info($"BJTableController: hand.Value status {view.GetEngineObjectStatus()}");
        }

        hands.Clear();
        DealBet = 0;
        // Without a game Initialize never ran, so there is nothing to unsubscribe from.
        if (game == null!) return;
        playerProfile.LevelUp -= OnLevelUp;
        gameSettings.Changed -= OnSettingsChanged;
        // The chips are another singleton and may have been destroyed before this one.
        if (Chips.Exists()) Chips.ChipClicked -= OnChipClicked;
        Unsubscribe();
    }

    void UpdateHandsScore()
    {
        foreach (var (hand, view) in hands)
        {
            if (hand is { IsPlayerHand: true, IsStood: true }) view.UpdateScore(hand.ScoreText);
        }
    }

    void OnLevelUp(int level)
    {
        levelReached = true;
        autoDeal = false;
        gameScreen.DisableAutoDeal();
    }

    void OnSettingsChanged()
    {
        places.DecalView.SetupTableSprite(gameSettings, game);
        // The printed rules are redrawn at once, but the hint button changes only during the
        // player's turn.
        if (WaitingForBet || !WaitingForPlayerTurn) return;
        gameScreen.SetButtonActive(MainScreenButton.Hint, gameSettings.HintsEnabled);
        gameScreen.SetHintTooltipStatus(gameSettings.HintsEnabled);
    }
}
