/*
 * Gives age verification its named logger and renders attributes as "a=1, b=2", or as "<empty>"
 * when there are none or the dictionary is null.
 */
using Kestrune.Logging;

namespace Kestrune.AgeVerification;

/// <summary>The one logger of age verification.</summary>
static class AgeLog
{
    public static ILogger Logger => LoggerFactory.Default.GetLogger("AgeVerification");

    public static string FormatAttrs(IReadOnlyDictionary<string, string>? attributes) =>
        attributes is { Count: > 0 } ? string.Join(", ", attributes.Select(static pair => $"{pair.Key}={pair.Value}")) : "<empty>";
}
