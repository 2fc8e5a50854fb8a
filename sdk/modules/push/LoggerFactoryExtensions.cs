/*
 * Gives push loggers their shared tag and module name, and words the error for unreadable intent
 * data.
 */
using Kestrune.Logging;

namespace Kestrune.PushNotifications;

/// <summary>The loggers of the push module.</summary>
static class LoggerFactoryExtensions
{
    public static ILogger<T> GetPushNotificationsLogger<T>(this ILoggerFactory loggerFactory) =>
        loggerFactory.GetLogger<T>(LoggingConstants.SdkTag, "PushNotifications");

    /// <summary>
    /// Keeps only the first line of the exception's message: "Bad\r\nat 3" becomes "Bad".
    /// </summary>
    public static void LogUnreadableIntent(this ILogger logger, string? intentData, Exception error) => logger.Error?.Log(
        "Failed to deserialize notification intent data. Probably it contains wrong json string."
        + $"Intent data: {intentData} ({error.Message.Split('\n')[0].Trim()})");
}
