namespace Kestrune.Logging;

/// <summary>
/// Has a handler for each level that is let through now and none for the others, so that a caller can skip putting together
/// a text that nobody reads: <c>logger.Info?.Log($"...")</c>.
/// </summary>
public interface ILogger
{
    ILogHandler? Error { get; }

    ILogHandler? Warning { get; }

    ILogHandler? Info { get; }

    ILogHandler? Verbose { get; }
}

/// <summary>A logger whose lines name the type that writes them.</summary>
public interface ILogger<T> : ILogger;
