using Platform;

namespace Kestrune.Logging;

/// <summary>The log level that the device enforces, read once.</summary>
public sealed class LogLevelOverrider
{
    public LogLevelOverrider()
    {
        var level = SystemLog.LevelOverride.Value;
        IsEnabled = level >= 0;
        if (IsEnabled) LogLevel = (LogLevel)level;
    }

    public bool IsEnabled { get; }

    public LogLevel LogLevel { get; }
}
