namespace KestRune.Analytics;

/// <summary>Which advertisement led to the install, as JSON, if the store knows of one.</summary>
/// <param name="IsTransientFailure">The store could not say just now; asking again later may help.</param>
public readonly record struct InstallReferrerProbeResult(string ReferrerJson, bool IsTransientFailure)
{
    public bool HasReferrer => !string.IsNullOrEmpty(ReferrerJson);
}
