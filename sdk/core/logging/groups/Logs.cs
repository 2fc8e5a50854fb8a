/*
 * Gives a writer for each level, or null when the level in force is lower. That level is read
 * through Logger on each access, and Logger's own methods write through these properties.
 */
using Engine;

namespace KestRune;

/// <summary>Loggers for the levels that are let through, and named groups of lines that can be switched off.</summary>
public static class Logs
{
    /// <summary>
    /// Groups belong to one game, while the writers below can be shared: they hold no state and
    /// look up the running game for each line.
    /// </summary>
    static readonly PerGame<Dictionary<string, LogGroup>> groups = new(() => []);
    static readonly ErrorLogger errorLogger = new();
    static readonly WarningLogger warningLogger = new();
    static readonly SimpleLogger infoLogger = new();
    static readonly SimpleLogger verboseLogger = new();

    public static LogLevel LogLevel
    {
        get => Logger.LogLevel;
        set => Logger.LogLevel = value;
    }

    public static ILogger? Error => LogLevel >= LogLevel.Error ? errorLogger : null;

    public static ILogger? Warning => LogLevel >= LogLevel.Warning ? warningLogger : null;

    public static ILogger? Info => LogLevel >= LogLevel.Info ? infoLogger : null;

    public static ILogger? Verbose => LogLevel >= LogLevel.Verbose ? verboseLogger : null;

    public static LogGroup LogGroup(string name)
    {
        if (!groups.Value.TryGetValue(name, out var group)) groups.Value[name] = group = new LogGroup(name);
        return group;
    }
}
