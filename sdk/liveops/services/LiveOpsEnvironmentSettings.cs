namespace KestRune.LiveOps;

/// <summary>Where the live-ops server of one environment is.</summary>
public sealed record LiveOpsEnvironmentSettings(string? ServerUrl);
