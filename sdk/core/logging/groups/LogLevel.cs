namespace KestRune;

/// <summary>The levels of older callers, one higher than those of <see cref="Kestrune.Logging.LogLevel"/>.</summary>
public enum LogLevel
{
    None,
    Error,
    Warning,
    Info,
    Verbose,
}
