/*
 * Takes events and drops them, so that code written against IGameEvents can run without a null
 * check where nothing is to be counted.
 */
namespace Blackjack;

/// <summary>Counts nothing.</summary>
sealed class NoEvents : IGameEvents
{
    public void LogEvent(
        string name,
        string? argumentType = null,
        string? argumentValue = null,
        string? gameType = null,
        string? screenName = null,
        Dictionary<string, object?>? payload = null)
    {
    }

    public void LogGameEnd(GameEndReason reason, string screenName, Dictionary<string, object?> payload)
    {
    }

    public void LogScreenShown(string screenName, string? argumentType = null, string? argumentValue = null)
    {
    }
}
