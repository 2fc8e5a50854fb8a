namespace KestRune;

public interface ILogger
{
    void Log(string message);
}
