namespace Kestrune.Logging;

/// <summary>Writes the lines of one level.</summary>
public interface ILogHandler
{
    void Log(string message);
}
