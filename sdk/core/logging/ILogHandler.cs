namespace Kestrune.Logging;

public interface ILogHandler
{
    void Log(string message);
}
