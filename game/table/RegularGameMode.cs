/*
 * Runs a regular table from arrival to departure. Enter prepares skin, chips and camera, pushes
 * the game screen and calls StartRegularGame, which makes the rules object from the table's
 * payouts, hands it to the table controller and starts play. The order matters: the screen has to
 * be on the navigation stack before it is looked up, and the table has to be listening before the
 * rules begin.
 */
using KestRune;
using Platform;

namespace Blackjack;

/// <summary>A regular table: every visit gets new rules, a new shoe and a clean slate.</summary>
public sealed class RegularGameMode : GameMode
{
    /// <summary>
    /// Null when the scene has no mode or one of another type, so callers have to test it.
    /// </summary>
    public static new RegularGameMode? Instance => GameMode.Instance as RegularGameMode;

    public override GameType Type => GameType.RegularGame;

    public new BlackjackGame Game { get; set; } = null!;

    static BlackjackTableController TableController => BlackjackTableController.Instance;

    public override Task Quit()
    {
        TableController.Enabled = false;
        return Task.CompletedTask;
    }

    public override Task Enter(GameModeArgs args)
    {
        SkinController.SetupRegularModeSkin();
        ChipsController.Initialize(PlayerProfile, "");
        CameraModeSwitcher.Instance.EnableMainGameController();
        Navigation.Push<GameScreen, GameScreenIntent>(new(
            PlayerProfile, TableController, DailyChallengeManager, BlackjackAds, QuestManager, HapticFeedbackManager));
        StartRegularGame();
        return Task.CompletedTask;
    }

    public void StartRegularGame()
    {
        var table = TableConfig ?? throw new InvalidOperationException("A regular game needs a regular table: its payouts are not known.");
        Game = new BlackjackGame(PlayerProfile, GameSettings, table.BlackjackPayout, table.InsurancePayout);
        // First throws if no GameScreen is on the stack, so this method depends on the push in
        // Enter.
        var screen = Navigation.Stack.OfType<GameScreen>().First();
        TableController.Initialize(Game, PlayerProfile, screen, GameSettings, HapticFeedbackManager, DailyChallengeManager);
        TableBannerManager.Instance.Initialize(Navigation, DailyChallengeManager);
        new Action<BlackjackGame>(QuestManager.OnRegularGameStarted).SafeInvoke(Game);

        // The new rules object does not know yet what a developer has forced.
        if (DebugInfoScreen.MercyDebugMode is not MercyMechanic.DebugMode.None and var mode) Game.SetMercyDebugMode(mode);
        // Stacking comes after the forced mode and overrides it, because StackShoe disables the
        // mercy mechanic. It comes before StartNewGame so that the first deal uses the chosen
        // cards.
        StackShoe();
        Game.StartNewGame();
    }

    /// <summary>For pictures and tests: "--cards A,10,K,9" deals these first.</summary>
    void StackShoe()
    {
        if (LaunchArguments.Get("cards") is not { Length: > 0 } cards) return;
        Game.SetMercyDebugMode(MercyMechanic.DebugMode.ForceDisable);
        // Ranks beyond the number of cards in the deck are cut off; "A,10,K,9" becomes four ranks
        // in that order.
        Game.ModifyDeckWithDebugCards([.. cards.Split(',').Take(Game.Deck.Cards.Count).Select(static card => card.ToRank())]);
    }
}
