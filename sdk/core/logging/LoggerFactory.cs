using Engine;

namespace Kestrune.Logging;

/// <summary>Hands out loggers; the same tags give the same logger.</summary>
public sealed class LoggerFactory : ILoggerFactory
{
    static readonly PerGame<LoggerFactory> shared = new(() => new LoggerFactory());

    // Two types of the same name in different namespaces have equal prefixes but loggers of their own.
    readonly Dictionary<(string Prefix, Type? Type), ILogger> loggers = [];
    ILogger? defaultLogger;

    /// <summary>The factory that all code uses.</summary>
    public static LoggerFactory Default => shared.Value;

    public LoggerSettings Settings { get; } = new();

    public ILogger GetDefaultLogger() => defaultLogger ??= new EngineLogger(Settings, "");

    public ILogger GetLogger(params string?[] tags)
    {
        var prefix = CreateFullPrefix(tags, null);
        if (prefix == "") return GetDefaultLogger();
        if (!loggers.TryGetValue((prefix, null), out var logger)) loggers[(prefix, null)] = logger = new EngineLogger(Settings, prefix);
        return logger;
    }

    public ILogger<T> GetLogger<T>(params string?[] tags)
    {
        var prefix = CreateFullPrefix(tags, typeof(T).Name);
        if (!loggers.TryGetValue((prefix, typeof(T)), out var logger)) loggers[(prefix, typeof(T))] = logger = new EngineLogger<T>(Settings, prefix);
        return (ILogger<T>)logger;
    }

    static string CreateFullPrefix(string?[] tags, string? typeName)
    {
        var prefix = string.Concat(tags.Where(tag => !string.IsNullOrWhiteSpace(tag)).Select(tag => $"[{tag}]"));
        if (!string.IsNullOrEmpty(typeName)) return $"{prefix}<{typeName}> ";
        return prefix == "" ? "" : prefix + " ";
    }
}
