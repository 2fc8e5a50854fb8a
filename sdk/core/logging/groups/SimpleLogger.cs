using Engine;

namespace KestRune;

/// <summary>Writes plain lines to the journal.</summary>
public sealed class SimpleLogger : ILogger
{
    public void Log(string message) => RunningGame.Current.Journal.Info(message);
}
