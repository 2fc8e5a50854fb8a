using System.Globalization;

namespace Blackjack;

/// <summary>Turns what happened in the game into analytics events.</summary>
public sealed partial class BlackjackAnalytics
{
    const string GameScreen = "Game_Screen";

    // The servers know this key with the blank at its end.
    const string MinimumBet = "current_minimum_bet ";

    static readonly int[] countedGames = [3, 5, 10, 20, 50, 100];
    static readonly int[] countedLevels = [5, 8, 15, 20, 28, 32, 40, 50, 60, 80, 100, 125, 150, 250, 300];

    static GameHost Host => GameHost.Current;

    static IGameEvents Events => Host.Events;

    static PlayerProfile? PlayerProfile => Host.PlayerProfile;

    static string Balance => Text(PlayerProfile?.Credit ?? 0);

    public void LogCurrencyTransaction(
        string? screenName,
        long amount,
        string? type,
        string? subtype = null,
        string? transactionId = null,
        string? gameType = null) =>
        Events.LogEvent("Currency_Transaction", "amount", Text(amount), gameType, screenName, new()
        {
            ["type"] = type,
            ["subtype"] = subtype,
            ["transaction_id"] = transactionId,
            ["balance"] = Balance,
        });

    public void LogNumberCompletedGames()
    {
        var games = PlayerProfile?.TotalGameCount ?? 0;
        if (countedGames.Contains(games) || (games is >= 500 and <= 5000 && games % 250 == 0)) Events.LogEvent($"GameComplete_{games}");
    }

    /// <summary>The player has less than the smallest bet of the table.</summary>
    public void LogCreditLimit()
    {
        var payload = Host.TableConfig is RegularGameTableConfig table
            ? new Dictionary<string, object?> { ["type"] = "lower_limit", [MinimumBet] = Text(table.MinDenomination) }
            : null;
        Events.LogEvent("Currency_Balance", "balance", Balance, screenName: GameScreen, payload: payload);
    }

    public void LogOutOfChips()
    {
        var payload = BlackjackConfig.GetRegularTableConfig(Host.TableConfig?.TableId) is { } table
            ? new Dictionary<string, object?> { [MinimumBet] = Text(table.MinDenomination) }
            : null;
        Events.LogEvent("OutOfChips", "balance", Balance, payload: payload);
    }

    public void LogLevelUp(int level, long balance)
    {
        Events.LogEvent("Level_Up", payload: new() { ["level"] = Text(level), ["balance"] = Text(balance) });
        if (countedLevels.Contains(level))
        {
            Events.LogEvent($"LevelUp_{level}", payload: new() { ["level"] = Text(level), ["balance"] = Text(balance) });
        }
    }

    public void LogPushNotificationFreeChipsCollected(long amount) =>
        Events.LogEvent("Push_Notification_Free_Chips_Collected", payload: new() { ["amount"] = Text(amount) });

    public void LogHintSurfacingShow(int eventNumber) =>
        Events.LogEvent("Hint_Surfacing_Show", payload: new() { ["event_number"] = Text(eventNumber) });

    public void LogLobbyScreenShown()
    {
        if (PlayerProfile?.LastUnlockedTable is { } table) Events.LogScreenShown("Lobby", "unlocked", table.TableId);
    }

    public void LogResetScreenShown() => Events.LogScreenShown("Game_Reset");

    public void LogScreenShown(string screenName) => Events.LogScreenShown(screenName);

    public void LogScreenInteraction(string element, string? screenName, string? gameType = null, Dictionary<string, object?>? payload = null) =>
        Events.LogEvent("Screen_Interaction", "screen_element", element, gameType, screenName, payload);

    public void LogResetGame(bool resetBalance, int resetCount) =>
        Events.LogEvent(
            "App_Reset",
            "type",
            resetBalance ? "complete" : "level",
            screenName: resetBalance ? "Settings" : "Game_Reset",
            payload: new() { ["reset_count"] = Text(resetCount) });

    static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
}
