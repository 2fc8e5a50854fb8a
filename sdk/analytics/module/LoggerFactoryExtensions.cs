/*
 * Gets loggers from the factory under the SDK's tag and the module's own, so that typed and
 * untyped ones share both tags.
 */
using Kestrune.Logging;

namespace Kestrune.Analytics;

/// <summary>The loggers of the analytics module.</summary>
static class LoggerFactoryExtensions
{
    const string Tag = "Analytics";

    public static ILogger GetAnalyticsLogger(this ILoggerFactory loggerFactory) => loggerFactory.GetLogger(LoggingConstants.SdkTag, Tag);

    public static ILogger<T> GetAnalyticsLogger<T>(this ILoggerFactory loggerFactory) =>
        loggerFactory.GetLogger<T>(LoggingConstants.SdkTag, Tag);
}
