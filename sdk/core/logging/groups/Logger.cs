/*
 * Passes each line to the writer that Logs gives for its level, or drops it when there is none.
 * The level is kept in the default factory's settings, so setting it here also changes what the
 * newer loggers let through.
 */
using Kestrune.Logging;

namespace KestRune;

/// <summary>Writes plain lines for older callers. New code uses <see cref="Kestrune.Logging.Log"/>.</summary>
public static class Logger
{
    public static LogLevel LogLevel
    {
        get => LoggerFactory.Default.Settings.GetPlatformLogLevel();
        set => LoggerFactory.Default.Settings.SetPlatformLogLevel(value);
    }

    public static LogLevel LogLevelOverride
    {
        get => LogLevel;
        set => LogLevel = value;
    }

    public static void LogError(string message) => Logs.Error?.Log(message);

    public static void LogWarning(string message) => Logs.Warning?.Log(message);

    public static void Log(string message) => Logs.Info?.Log(message);

    public static void LogVerbose(string message) => Logs.Verbose?.Log(message);
}
