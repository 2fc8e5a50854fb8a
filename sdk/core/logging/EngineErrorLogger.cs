using Engine;

namespace Kestrune.Logging;

/// <summary>Writes errors to the journal, after a prefix.</summary>
public sealed class EngineErrorLogger(string prefix) : ILogHandler
{
    readonly Journal journal = RunningGame.Current.Journal;

    public void Log(string message) => journal.Error(prefix + message);
}
