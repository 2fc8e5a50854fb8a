namespace Kestrune.Logging;

/// <summary>Translates between the levels and those of older callers, which are one higher.</summary>
public static class LoggerSettingsExtensions
{
    public static KestRune.LogLevel GetPlatformLogLevel(this LoggerSettings settings) => (KestRune.LogLevel)(settings.LogLevel + 1);

    /// <summary>Logging cannot be switched off: <see cref="KestRune.LogLevel.None"/> still lets errors through.</summary>
    public static void SetPlatformLogLevel(this LoggerSettings settings, KestRune.LogLevel level) =>
        settings.LogLevel = (LogLevel)Math.Max((int)level - 1, 0);
}
