using Engine;

namespace KestRune;

/// <summary>Writes errors to the journal.</summary>
public sealed class ErrorLogger : ILogger
{
    public void Log(string message) => RunningGame.Current.Journal.Error(message);
}
