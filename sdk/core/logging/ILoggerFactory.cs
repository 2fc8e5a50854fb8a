namespace Kestrune.Logging;

/// <summary>Hands out loggers by their tags.</summary>
public interface ILoggerFactory
{
    LoggerSettings Settings { get; }

    /// <summary>The logger whose lines carry no tag.</summary>
    ILogger GetDefaultLogger();

    ILogger GetLogger(params string?[] tags);

    ILogger<T> GetLogger<T>(params string?[] tags);
}
