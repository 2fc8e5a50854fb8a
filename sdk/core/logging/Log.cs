using Engine;

namespace Kestrune.Logging;

/// <summary>The shared logger without tags, for callers that write their tags into the text.</summary>
public static class Log
{
    static readonly PerGame<ILogger> logger = new(() => LoggerFactory.Default.GetLogger());

    public static ILogger Logger
    {
        get => logger.Value;
        set => logger.Value = value;
    }

    public static void Error(string message) => Logger.Error?.Log(message);

    public static void Warning(string message) => Logger.Warning?.Log(message);

    public static void Info(string message) => Logger.Info?.Log(message);

    public static void Verbose(string message) => Logger.Verbose?.Log(message);
}
