/*
 * Gives callers one typed method per gameplay event; each builds the matching record and hands it
 * to Send. The bodies are default interface methods, so they are called through an IAnalytics
 * reference and not through the implementing class. Nothing is checked or computed on the way, so
 * ranges and agreement between values are up to the caller.
 */
using Kestrune.AnalyticsEvents;

namespace Kestrune.Analytics;

/// <content>The events that every game has.</content>
public partial interface IAnalytics
{
    /// <summary>
    /// Value, balance and iapCost are neighbouring ints. For 50 coins gained, 250 now held and
    /// nothing paid, pass 50, 250, 0; another order compiles just as well.
    /// </summary>
    void SendCurrencyTransactionEvent(
        string? source, string? type, string? itemId, int value, int balance, int iapCost, string? iapTransactionId) =>
        Send(new CurrencyTransactionEvent(source, type, itemId, value, balance, iapCost, iapTransactionId));

    /// <summary>
    /// The last two floats, goalProgress and goalCompletion, can be swapped without a compiler
    /// error.
    /// </summary>
    void SendGameEndEvent(
        string? gameResult,
        string? gameEndReason,
        float gameLength,
        int moveCount,
        int score,
        string? goalType,
        int goalTargetValue,
        float goalProgress,
        float goalCompletion) =>
        Send(new GameEndEvent(
            gameResult, gameEndReason, gameLength, moveCount, score, goalType, goalTargetValue, goalProgress, goalCompletion));

    void SendGameResumeEvent() => Send(new GameResumeEvent());

    void SendGameStartEvent(
        string? gameType,
        string? gameSubtype,
        string? levelId,
        string? levelBankId,
        string? seed,
        int difficulty,
        string? goalType,
        int goalTargetValue) =>
        Send(new GameStartEvent(gameType, gameSubtype, levelId, levelBankId, seed, difficulty, goalType, goalTargetValue));

    void SendGameSuspendEvent() => Send(new GameSuspendEvent());

    void SendLevelProgressionEvent(
        string? source, string? gameMode, int currentLevel, int attemptsAtLevel, string? featuresUnlockedName) =>
        Send(new LevelProgressionEvent(source, gameMode, currentLevel, attemptsAtLevel, featuresUnlockedName));

    /// <summary>
    /// Seven ints in a row follow the two strings, so named arguments are the best guard against a
    /// mix-up.
    /// </summary>
    void SendPlayerProgressionEvent(
        string? source,
        string? gameMode,
        int maxScore,
        int cumulativeGamesPlayed,
        int cumulativeGamesWon,
        int xpEarnedThisGame,
        int xpTotal,
        int xpToLevelUp,
        int currentXpLevel) =>
        Send(new PlayerProgressionEvent(
            source,
            gameMode,
            maxScore,
            cumulativeGamesPlayed,
            cumulativeGamesWon,
            xpEarnedThisGame,
            xpTotal,
            xpToLevelUp,
            currentXpLevel));

    /// <summary>
    /// Has the same parameters as SendCurrencyTransactionEvent, so only the method name decides
    /// which event goes out.
    /// </summary>
    void SendPowerupTransactionEvent(
        string? source, string? type, string? itemId, int value, int balance, int iapCost, string? iapTransactionId) =>
        Send(new PowerupTransactionEvent(source, type, itemId, value, balance, iapCost, iapTransactionId));

    /// <summary>
    /// Unlike the transaction events it takes no balance: iapCost comes right after value.
    /// </summary>
    void SendRewardReceivedEvent(string? source, string? type, string? itemId, int value, int iapCost, string? iapTransactionId) =>
        Send(new RewardReceivedEvent(source, type, itemId, value, iapCost, iapTransactionId));

    void SendScreenInteractionEvent(string? source, string? screenName, string? screenElement) =>
        Send(new ScreenInteractionEvent(source, screenName, screenElement));

    void SendScreenShownEvent(string? source, string? screenName) => Send(new ScreenShownEvent(source, screenName));

    /// <summary>
    /// The duration is not worked out from validFrom and validUntil, so the caller has to keep all
    /// three in step: an item valid for one hour needs 3600.
    /// </summary>
    void SendTemporaryItemTransactionEvent(
        string? source,
        string? type,
        string? itemId,
        int value,
        int balance,
        int iapCost,
        string? iapTransactionId,
        string? validFrom,
        string? validUntil,
        int durationSeconds) =>
        Send(new TemporaryItemTransactionEvent(
            source, type, itemId, value, balance, iapCost, iapTransactionId, validFrom, validUntil, durationSeconds));

    void SendUserFunnelEvent(string? source, string? funnelType, string? funnelDetail) =>
        Send(new UserFunnelEvent(source, funnelType, funnelDetail));
}
