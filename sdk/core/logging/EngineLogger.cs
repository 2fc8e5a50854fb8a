/*
 * Keeps a handler for each level and gives it out only while the settings let that level through.
 * The settings are read on each access, so a new level also reaches loggers handed out earlier.
 * Verbose lines enter the journal as info.
 */
namespace Kestrune.Logging;

/// <summary>Writes to the engine's journal, each line behind the same prefix.</summary>
public class EngineLogger : ILogger
{
    readonly LoggerSettings settings;
    readonly EngineErrorLogger error;
    readonly EngineWarningLogger warning;
    readonly EngineInfoLogger info;
    readonly EngineInfoLogger verbose;

    public EngineLogger(LoggerSettings settings, string prefix)
    {
        this.settings = settings;
        error = new EngineErrorLogger(prefix);
        warning = new EngineWarningLogger(prefix);
        info = new EngineInfoLogger(prefix);
        verbose = new EngineInfoLogger(prefix);
    }

    /// <summary>
    /// Levels count up from Error, 0: at Warning, 1, this and Warning give handlers, while Info, 2,
    /// gives null.
    /// </summary>
    public ILogHandler? Error => settings.LogLevel >= LogLevel.Error ? error : null;

    public ILogHandler? Warning => settings.LogLevel >= LogLevel.Warning ? warning : null;

    public ILogHandler? Info => settings.LogLevel >= LogLevel.Info ? info : null;

    public ILogHandler? Verbose => settings.LogLevel >= LogLevel.Verbose ? verbose : null;
}

/// <inheritdoc/>
public sealed class EngineLogger<T>(LoggerSettings settings, string prefix) : EngineLogger(settings, prefix), ILogger<T>;
