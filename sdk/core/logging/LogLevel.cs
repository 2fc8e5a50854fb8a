namespace Kestrune.Logging;

/// <summary>How much is logged. Each level includes those before it.</summary>
public enum LogLevel
{
    Error,
    Warning,
    Info,
    Verbose,
}
