namespace Kestrune.Logging;

/// <summary>What the loggers of the SDK have in common.</summary>
public static class LoggingConstants
{
    /// <summary>The first tag of every logger of the SDK.</summary>
    public const string SdkTag = "RORIDU";
}
