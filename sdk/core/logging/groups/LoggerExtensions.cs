using System.Diagnostics.CodeAnalysis;

namespace KestRune;

/// <summary>Tells whether a level is logged: one that is not has no logger.</summary>
public static class LoggerExtensions
{
    public static bool Enabled([NotNullWhen(true)] this ILogger? logger) => logger != null;
}
