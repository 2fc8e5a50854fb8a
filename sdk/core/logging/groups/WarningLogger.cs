using Engine;

namespace KestRune;

/// <summary>Writes warnings to the journal.</summary>
public sealed class WarningLogger : ILogger
{
    public void Log(string message) => RunningGame.Current.Journal.Warning(message);
}
