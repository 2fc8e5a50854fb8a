namespace Kestrune.Logging;

public enum LogLevel
{
    Error,
    Warning,
    Info,
    Verbose,
}
