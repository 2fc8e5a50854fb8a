namespace Kestrune.Logging;

public static class LoggingConstants
{
    /// <summary>The first tag of every logger of the SDK.</summary>
    public const string SdkTag = "RORIDU";
}
