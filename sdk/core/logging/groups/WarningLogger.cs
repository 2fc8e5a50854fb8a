using Engine;

namespace KestRune;

public sealed class WarningLogger : ILogger
{
    public void Log(string message) => RunningGame.Current.Journal.Warning(message);
}
