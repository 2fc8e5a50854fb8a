using System.Diagnostics.CodeAnalysis;

namespace KestRune;

public static class LoggerExtensions
{
    public static bool Enabled([NotNullWhen(true)] this ILogger? logger) => logger != null;
}
