using Platform;

namespace Kestrune.Logging;

/// <summary>How much is logged, for all loggers of one factory.</summary>
public sealed class LoggerSettings
{
    readonly LogLevelOverrider overrider = new();
    LogLevel configured = LogLevel.Error;

    public LoggerSettings() => TellDevice();

    /// <summary>The level in force. A level set here is kept but has no effect while the device overrules it.</summary>
    public LogLevel LogLevel
    {
        get => overrider.IsEnabled ? overrider.LogLevel : configured;
        set
        {
            configured = value;
            TellDevice();
        }
    }

    void TellDevice() => SystemLog.Level = (int)LogLevel;
}
