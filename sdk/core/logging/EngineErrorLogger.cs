using Engine;

namespace Kestrune.Logging;

public sealed class EngineErrorLogger(string prefix) : ILogHandler
{
    readonly Journal journal = RunningGame.Current.Journal;

    public void Log(string message) => journal.Error(prefix + message);
}
