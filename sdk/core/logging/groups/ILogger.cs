namespace KestRune;

/// <summary>Writes the lines of one level, for older callers.</summary>
public interface ILogger
{
    void Log(string message);
}
