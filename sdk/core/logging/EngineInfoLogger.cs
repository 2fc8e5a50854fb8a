using Engine;

namespace Kestrune.Logging;

/// <summary>Writes plain lines to the journal, after a prefix.</summary>
public sealed class EngineInfoLogger(string prefix) : ILogHandler
{
    readonly Journal journal = RunningGame.Current.Journal;

    public void Log(string message) => journal.Info(prefix + message);
}
