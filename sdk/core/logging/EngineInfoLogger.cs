using Engine;

namespace Kestrune.Logging;

public sealed class EngineInfoLogger(string prefix) : ILogHandler
{
    readonly Journal journal = RunningGame.Current.Journal;

    public void Log(string message) => journal.Info(prefix + message);
}
