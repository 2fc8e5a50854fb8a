using Engine;

namespace KestRune;

public sealed class SimpleLogger : ILogger
{
    public void Log(string message) => RunningGame.Current.Journal.Info(message);
}
