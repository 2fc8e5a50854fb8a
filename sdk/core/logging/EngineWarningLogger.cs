using Engine;

namespace Kestrune.Logging;

/// <summary>Writes warnings to the journal, after a prefix.</summary>
public sealed class EngineWarningLogger(string prefix) : ILogHandler
{
    readonly Journal journal = RunningGame.Current.Journal;

    public void Log(string message) => journal.Warning(prefix + message);
}
