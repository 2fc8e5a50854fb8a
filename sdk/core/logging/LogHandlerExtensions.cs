using System.Diagnostics.CodeAnalysis;

namespace Kestrune.Logging;

public static class LogHandlerExtensions
{
    public static bool IsEnabled([NotNullWhen(true)] this ILogHandler? handler) => handler != null;
}
