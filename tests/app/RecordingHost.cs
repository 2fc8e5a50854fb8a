using Blackjack;

namespace Tests.App;

/// <summary>Stands around the rules in a test and keeps what they report.</summary>
sealed class RecordingHost : GameHost, IGameEvents
{
    string? transaction;

    /// <summary>Each event as one line, without the values that were not given.</summary>
    public List<string> Sent { get; } = [];

    public override IGameEvents Events => this;

    /// <summary>The kind of the last change of chips that was reported, once.</summary>
    public string? TakeTransaction()
    {
        var taken = transaction;
        transaction = null;
        return taken;
    }

    public void LogEvent(
        string name,
        string? argumentType = null,
        string? argumentValue = null,
        string? gameType = null,
        string? screenName = null,
        Dictionary<string, object?>? payload = null)
    {
        if (name == "Currency_Transaction") transaction = (string?)payload!["subtype"];
        Keep(payload, name, argumentType, argumentValue, gameType, screenName);
    }

    public void LogGameEnd(GameEndReason reason, string screenName, Dictionary<string, object?> payload) =>
        Keep(payload, reason.ToString(), screenName);

    public void LogScreenShown(string screenName, string? argumentType = null, string? argumentValue = null) =>
        Keep(null, "Screen_Shown", screenName, argumentType, argumentValue);

    void Keep(Dictionary<string, object?>? payload, params string?[] words)
    {
        var values = payload?.Where(entry => entry.Value != null).Select(entry => $"{entry.Key}={entry.Value}") ?? [];
        Sent.Add(string.Join(' ', words.Where(word => word != null).Concat(values)));
    }
}
