using Engine;

namespace KestRune;

public sealed class ErrorLogger : ILogger
{
    public void Log(string message) => RunningGame.Current.Journal.Error(message);
}
