using Blackjack.Look;
using Engine;
using KestRune;
using KestRune.UI;
using Kestrune.Logging;

namespace Blackjack;

public sealed partial class BlackjackApplication
{
    static readonly TimeSpan BeforeUncovering = TimeSpan.FromSeconds(0.25);

    Task move = Task.CompletedTask;

    static RegularGameTableConfig[] Tables => BlackjackConfig.TableConfigs is { Length: > 0 } tables
        ? tables
        : throw new InvalidOperationException("There is no table to go to: the configuration needs \"table_configs\".");

    static RegularGameTableConfig FirstTable => Tables.MinBy(static table => table.UnlockLevel)!;

    /// <summary>Takes the player to another table, behind a cover. A move that is already under way finishes first.</summary>
    public Task GoToTable(TableConfig tableConfig, GameModeArgs args) => move = GoToTableAfter(move, tableConfig, args);

    /// <summary>A move closes every screen, so whatever the player must see waits for this. Without a move it ends at once.</summary>
    public async Task WaitForEndOfMove()
    {
        while (!move.IsCompleted) await Game.Clock.NextFrame();
    }

    async Task GoToTableAfter(Task moveBefore, TableConfig tableConfig, GameModeArgs args)
    {
        // A failure of the earlier move is reported to its own caller.
        while (!moveBefore.IsCompleted) await Game.Clock.NextFrame();
        Log.Info($"[BJ-SYSTEM] Going to table {tableConfig.TableId}");
        if (!Game.Scenes.CanLoad(SceneOf(tableConfig)) && gameMode != null) throw NoSuchRoom(tableConfig);
        fadeEffect.BlockUI();
        try
        {
            await SitDownAt(tableConfig, args);
        }
        catch (Exception error)
        {
            Log.Error($"[BJ-SYSTEM] Failed to switch to table {tableConfig.TableId}: {error.Message}");
            await SitDownAt(LastOpenTable(), new());
            throw;
        }
        finally
        {
            Game.Canvases.DrawsBehindCovers = true;
            await Game.Clock.Delay(BeforeUncovering);
            Game.Canvases.DrawsBehindCovers = false;
            fadeEffect.Hide();
            await fadeEffect.ClosedTask;
        }
    }

    async Task SitDownAt(TableConfig tableConfig, GameModeArgs args)
    {
        if (gameMode is { } left)
        {
            gameMode = null;
            Log.Info($"[BJ-SYSTEM] Quitting game mode {left.Type}");
            await left.Quit();
        }

        if (!fadeEffect.OpenedTask.IsCompleted) fadeEffect.Show();
        await fadeEffect.OpenedTask;
        await SwitchTableScene(SceneOf(tableConfig));
        TableConfig = tableConfig;
        SDK.Analytics.Subgame = tableConfig.TableId;
        HapticFeedbackManager.UpdateRemoteConfig(BlackjackConfig.HapticEnabled);

        var entered = GameMode.Instance;
        Log.Info($"[BJ-SYSTEM] Entering game mode {entered.Type}");
        await entered.Enter(args);
        gameMode = entered;
        if (entered.Type == GameType.RegularGame) PlayerProfile.LastPlayedTableId = tableConfig.TableId;
        Log.Info($"[BJ-SYSTEM] Table switched to {tableConfig.TableId}");
    }

    /// <summary>Back to where the player left, or to the best table that is still open to this player.</summary>
    public Task GoToLastPlayedTable() => GoToTable(LastOpenTable(), new());

    /// <summary>Starts the player's progress anew.</summary>
    public void ResetGame(bool resetBalance)
    {
        PlayerProfile.ResetGameProgress(resetBalance);
        LiveOpsAttributes.SetPlayLevelAttribute();
        GameSettings.ResetGameSettingsToDefault();
        DailyChallenges.ChallengeReward.DropReceipts(PlayerProfile);
        DailyChallengeManager.DailyChallengesProgress.ResetProgress();
        GoToTable(FirstTable, new()).Forget();
    }

    /// <summary>Handles a message that leads to the daily challenge.</summary>
    public async Task HandleOpenInDC(bool openedFromPush)
    {
        if (!DailyChallengeManager.IsDailyChallengeUnlocked)
        {
            Log.Error("[BJ-SYSTEM] Open push notification for Daily Challenge is not unlocked.");
            if (openedFromPush) await GoToLastPlayedTable();
            OpenLobby(new(Position: 0));
        }
        else if (openedFromPush || !Navigation.Stack.OfType<DailyChallenges.DailyChallengesGameScreen>().Any())
        {
            await GoToDailyChallenge(new() { Push = true, Source = "lobby" });
        }
    }

    public async Task GoToDailyChallenge(GameModeArgs args)
    {
        if (IsInRound) Refuse(Localization.Text.DailyChallengePushFinishGameMessage);
        else if (DailyChallengeManager.DailyChallengeTableConfig is { } challenge) await GoToTable(challenge, args);
    }

    /// <summary>Leaving the table now would cost the bet.</summary>
    public static bool IsInRound =>
        BlackjackTableController.Instance is var table && table.Exists() && table is { Active: true, WaitingForBet: false };

    /// <summary>Neither another screen nor a window of the system stands over the table.</summary>
    public static bool TableIsUncovered => Navigation.Stack.Count == 1 && !Game.Input.KeysAreHeld;

    /// <summary>The table waits for a bet, has shown everything and takes input. Nothing stands over it, and nothing is being pressed.</summary>
    public static bool TableIsAtRest =>
        TableIsUncovered && !Game.Input.PointerDown && Instance.move.IsCompleted && Navigation is NavigationScreen { InputEnabled: true } &&
        BlackjackTableController.Instance is var table && table.Exists() && table is { Active: true, WaitingForBet: true, HasShownAll: true };

    /// <summary>Tells the player why something cannot be done now.</summary>
    public static void Refuse(Term reason) => Navigation.Push<SimplePopup, SimplePopupIntent>(new()
    {
        HasNoButton = false,
        TitleKey = Localization.Text.Info.Name,
        MessageKey = reason.Name,
        YesButtonTextKey = Localization.Text.Ok.Name,
    });

    /// <summary>Handles a message that leads to a table, if this player may sit there.</summary>
    public async Task HandleOpenInTable(string value, bool openedFromPush)
    {
        var table = BlackjackConfig.GetRegularTableConfig(value);
        if (table != null && PlayerProfile.Level >= table.UnlockLevel)
        {
            if (IsInRound) Refuse(Localization.Text.FinishRoundFirst);
            else await GoToTable(table, new() { Push = true });
            return;
        }

        Log.Error(table == null
            ? $"[BJ-SYSTEM] Unknown open push notification destination: {value}"
            : $"[BJ-SYSTEM] Open push notification destination is not unlocked: {value}");
        if (openedFromPush) await GoToLastPlayedTable();
        await OpenLobbyOnSpecificTable(value);
    }

    public void OpenShop(bool outOfChips)
    {
        if (Navigation.Stack.Any(static screen => screen is AddCoinsScreen or ShopScreen)) return;
        if (outOfChips) BlackjackAnalytics.Instance.LogOutOfChips();
        if (!BlackjackConfig.CatalogueOn) Navigation.Push<AddCoinsScreen>();
        else if (Game.Device.Network == NetworkReach.None) BlackjackIAPService.ShowOfflineScreen();
        else Navigation.Push<ShopScreen, ShopScreenIntent>(new(BlackjackIAPService.Instance));
    }

    /// <summary>Gives the player chips that come from outside the table.</summary>
    public async void AddChips(long value, RewardOption options, bool visualize)
    {
        PlayerProfile.AddCredit(value);
        GameHost.Current.ShowCreditChange(value);
        if (visualize) await RewardVisualizer.Instance.ShowReward(value, options);
        GameHost.Current.RenewChipsOnOffer();
    }

    /// <summary>Pays out what the player has earned by new levels.</summary>
    /// <param name="claimed">Called when the chips have been added to the credit, whether they were shown or not.</param>
    public async void ClaimReward(long value, RewardOption options, bool visualize, Action? claimed = null)
    {
        if (visualize) await RewardVisualizer.Instance.ShowReward(value, options, ofNewLevel: true);
        PlayerProfile.ClaimReward(value, visualize);
        GameHost.Current.RenewChipsOnOffer();
        claimed?.Invoke();
    }

    /// <summary>The server may already know rooms that this version of the game does not have.</summary>
    static string SceneOf(TableConfig table) =>
        table is RegularGameTableConfig ? TableRoom.Of(table.EnvironmentId).Name : table.EnvironmentId;

    static ArgumentException NoSuchRoom(TableConfig table) =>
        new($"This version has no room \"{table.EnvironmentId}\" for the table {table.TableId}.");

    RegularGameTableConfig LastOpenTable()
    {
        var last = Array.Find(Tables, table => table.TableId == PlayerProfile.LastPlayedTableId);
        if (last == null) return FirstTable;
        return PlayerProfile.Level >= last.UnlockLevel ? last : HighestUnlockedTable();
    }

    RegularGameTableConfig HighestUnlockedTable() =>
        Tables.Aggregate(FirstTable, (best, next) => PlayerProfile.Level >= next.UnlockLevel && best.UnlockLevel < next.UnlockLevel ? next : best);

    async Task SwitchTableScene(string sceneName)
    {
        if (tableScene != null)
        {
            Log.Info($"[BJ-SYSTEM] Unloading scene {tableScene.Name}");
            await Game.Scenes.Unload(tableScene);
            tableScene = null;
        }

        await CloseAllScreens();
        Log.Info($"[BJ-SYSTEM] Loading scene {sceneName}");
        tableScene = await Game.Scenes.Load(sceneName);
        Game.Scenes.Active = tableScene;
        Log.Info($"[BJ-SYSTEM] Scene {sceneName} loaded and set active");

        // One that opened while the room loaded would lie unseen below the table's.
        await CloseAllScreens();
    }

    static async Task CloseAllScreens()
    {
        while (Navigation.Stack.Count > 0) await Navigation.Pop(animated: false);
    }
}
