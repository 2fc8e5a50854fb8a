namespace KestRune.LiveOps;

/// <summary>The client's log. Errors are always written, the rest only while it is enabled.</summary>
public interface ILiveOpsLogger
{
    bool Enabled { get; set; }

    void Log(string message);

    void LogError(string message);
}
