namespace Kestrune.Ads;

/// <summary>Why an ad could not be loaded or shown.</summary>
public sealed class ErrorInfo : AdUnitReport
{
    public string? Message { get; set; }

    /// <summary>The ad source's own error code; 0 when it has none.</summary>
    public int Code { get; set; }
}
