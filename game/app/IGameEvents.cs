namespace Blackjack;

/// <summary>Takes the game's analytics events on their way to whoever counts them.</summary>
public interface IGameEvents
{
    void LogEvent(
        string name,
        string? argumentType = null,
        string? argumentValue = null,
        string? gameType = null,
        string? screenName = null,
        Dictionary<string, object?>? payload = null);

    void LogGameEnd(GameEndReason reason, string screenName, Dictionary<string, object?> payload);

    void LogScreenShown(string screenName, string? argumentType = null, string? argumentValue = null);
}
