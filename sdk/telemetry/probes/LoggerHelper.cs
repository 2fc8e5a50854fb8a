/*
 * Gives static code one telemetry logger for each level of message, and sends caught exceptions to
 * the game's journal instead. A level that is null drops its messages, but the caller has built
 * the text by then.
 */
using Engine;
using Kestrune.Logging;

namespace Kestrune.Telemetry.Helpers;

/// <summary>Telemetry's logger, for classes that are not given one.</summary>
public static class LoggerHelper
{
    static readonly PerGame<ILogger> logger = new(() => LoggerFactory.Default.GetLogger(LoggingConstants.SdkTag, "Telemetry"));

    public static ILogger Logger => logger.Value;

    public static void LogVerbose(string message) => Logger.Verbose?.Log(message);

    public static void Log(string message) => Logger.Info?.Log(message);

    public static void LogWarning(string message) => Logger.Warning?.Log(message);

    public static void LogError(string message) => Logger.Error?.Log(message);

    /// <summary>
    /// The error becomes the inner exception, so its type and stack trace survive the wrapping.
    /// </summary>
    public static void LogException(string what, Exception error) =>
        RunningGame.Current.Journal.Exception(new InvalidOperationException($"[RORIDU][Telemetry] {what} error: {error}", error));
}
