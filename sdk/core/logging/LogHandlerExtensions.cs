using System.Diagnostics.CodeAnalysis;

namespace Kestrune.Logging;

/// <summary>Tells whether a level is logged: one that is not has no handler.</summary>
public static class LogHandlerExtensions
{
    public static bool IsEnabled([NotNullWhen(true)] this ILogHandler? handler) => handler != null;
}
