namespace Platform;

/// <summary>How much the attribution service would write to the log.</summary>
public enum AdjustLogLevel
{
    Error,
    Verbose,
}
