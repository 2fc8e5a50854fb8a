/*
 * Passes ordinary lines to LogInternal only while Enabled is true, and errors to LogErrorInternal
 * in either case.
 */
namespace KestRune.LiveOps;

/// <summary>Decides which lines are written; its subclasses decide where.</summary>
public abstract class BaseLiveOpsLogger(bool logging) : ILiveOpsLogger
{
    /// <summary>
    /// Starts from the constructor's argument; a change takes effect at the next Log.
    /// </summary>
    public bool Enabled { get; set; } = logging;

    public void Log(string message)
    {
        if (Enabled) LogInternal(message);
    }

    public void LogError(string message) => LogErrorInternal(message);

    protected abstract void LogInternal(string message);

    protected abstract void LogErrorInternal(string message);
}
