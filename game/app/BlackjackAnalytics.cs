/*
 * Builds the names, arguments and payloads of the game's analytics events and hands them to the
 * SDK's pipeline. Balance, game count and table are read from the current GameHost at the moment
 * of the call, so callers change the profile first and log afterwards. Numbers that pass through
 * Text look the same whatever the device's language.
 */
using System.Globalization;
using KestRune;
using KestRune.Analytics;
using Kestrune.Platform.Extra;

namespace Blackjack;

/// <summary>Turns what happened in the game into analytics events.</summary>
public sealed partial class BlackjackAnalytics : SceneSingleton<BlackjackAnalytics>
{
    const string GameScreen = "Game_Screen";

    // The trailing space is part of the key that the servers know.
    const string MinimumBet = "current_minimum_bet ";

    static readonly int[] countedGames = [3, 5, 10, 20, 50, 100];
    static readonly int[] countedLevels = [5, 8, 15, 20, 28, 32, 40, 50, 60, 80, 100, 125, 150, 250, 300];

    static EventPipeline Analytics => SDK.Analytics;

    /// <summary>
    /// Events that read the balance or the game count throw while the host has no profile.
    /// </summary>
    static PlayerProfile PlayerProfile => GameHost.Current.PlayerProfile!;

    static TableConfig? TableConfig => GameHost.Current.TableConfig;

    static string Balance => Text(PlayerProfile.Credit);

    /// <summary>
    /// The amount is signed: a reset that takes the credit from 5000 to 1000 is logged as -4000,
    /// next to the balance after the change.
    /// </summary>
    public void LogCurrencyTransaction(
        string? screenName,
        long amount,
        string? type,
        string? subtype,
        string? transactionId = null,
        string? gameType = null) =>
        Analytics.LogEvent("Currency_Transaction", "amount", Text(amount), gameType, screenName, new(capacity: 4)
        {
            ["type"] = type,
            ["subtype"] = subtype,
            ["transaction_id"] = transactionId,
            ["balance"] = Balance,
        });

    public void LogNumberCompletedGames()
    {
        var games = PlayerProfile.TotalGameCount;
        // Only exact totals count, so call this once after each finished round. After 100 the next
        // event comes at 500, then at every 250 up to 5000: 750 % 250 is 0, but 800 % 250 is 50.
        if (countedGames.Contains(games) || (games is >= 500 and <= 5000 && games % 250 == 0)) Analytics.LogEvent($"GameComplete_{games}");
    }

    /// <summary>The player has less than the smallest bet of the table.</summary>
    public void LogCreditLimit()
    {
        var payload = TableConfig is RegularGameTableConfig table
            ? new Dictionary<string, object?> { ["type"] = "lower_limit", [MinimumBet] = Text(table.MinDenomination) }
            : null;
        Analytics.LogEvent("Currency_Balance", "balance", Balance, null, GameScreen, payload);
    }

    public void LogOutOfChips()
    {
        // Goes by the table's id, not by its type as LogCreditLimit does; without a regular table
        // of that id the event has no payload.
        var payload = BlackjackConfig.GetRegularTableConfig(TableConfig?.TableId) is { } table
            ? new Dictionary<string, object?> { [MinimumBet] = Text(table.MinDenomination) }
            : null;
        Analytics.LogEvent("OutOfChips", "balance", Balance, payload);
    }

    public void LogLevelUp(int level, long balance)
    {
        Analytics.LogEvent("Level_Up", Payload());
        // Level 8 logs both Level_Up and LevelUp_8, level 9 only Level_Up.
        if (countedLevels.Contains(level)) Analytics.LogEvent($"LevelUp_{level}", Payload());

        // Each event has a payload of its own, since trackers may add to it.
        Dictionary<string, object?> Payload() => new() { ["level"] = Text(level), ["balance"] = Text(balance) };
    }

    public void LogPushNotificationFreeChipsCollected(long amount) =>
        Analytics.LogEvent("Push_Notification_Free_Chips_Collected", new() { ["amount"] = Text(amount) });

    public void LogHintSurfacingShow(int eventNumber) =>
        Analytics.LogEvent("Hint_Surfacing_Show", new() { ["event_number"] = Text(eventNumber) });

    public void LogLobbyScreenShown()
    {
        // Logs nothing while the player's level has not opened a regular table.
        if (PlayerProfile.LastUnlockedTable is { } table) Analytics.LogScreenShown("Lobby", "unlocked", table.TableId);
    }

    public void LogResetScreenShown() => Analytics.LogScreenShown("Game_Reset");

    public void LogScreenShown(string screenName) => Analytics.LogScreenShown(screenName);

    /// <summary>Taps outside a round belong to no table.</summary>
    public void LogScreenInteraction(string element, string? screenName, string? gameType = null, Dictionary<string, object?>? payload = null) =>
        Analytics.LogEvent(new Event
        {
            Name = "Screen_Interaction",
            GameType = gameType,
            ScreenName = screenName,
            ArgumentType = "screen_element",
            ArgumentValue = element,
            Payload = payload,
        });

    /// <summary>
    /// The screen follows from the kind of reset. ResetGameProgress passes a count that already
    /// includes this reset.
    /// </summary>
    public void LogResetGame(bool resetBalance, int resetCount) =>
        Analytics.LogEvent(
            "App_Reset",
            "type",
            resetBalance ? "complete" : "level",
            null,
            resetBalance ? "Settings" : "Game_Reset",
            new() { ["reset_count"] = Text(resetCount) });

    static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
}
