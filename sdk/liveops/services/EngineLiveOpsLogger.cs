/*
 * Sends lines to the running game's journal, ordinary ones as Info and errors as Error, after the
 * base class has filtered them.
 */
using Engine;

namespace KestRune.LiveOps;

/// <summary>Writes to the game's journal.</summary>
public sealed class EngineLiveOpsLogger(bool logging) : BaseLiveOpsLogger(logging)
{
    protected override void LogInternal(string message) => RunningGame.Current.Journal.Info(message);

    protected override void LogErrorInternal(string message) => RunningGame.Current.Journal.Error(message);
}
