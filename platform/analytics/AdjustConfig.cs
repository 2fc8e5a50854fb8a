namespace Platform;

/// <summary>What the attribution service is started with.</summary>
public sealed record AdjustConfig(string AppToken, AdjustEnvironment Environment)
{
    public AdjustLogLevel LogLevel { get; init; }

    public string? ExternalDeviceId { get; init; }

    public bool IsSendingInBackgroundEnabled { get; init; }

    public bool IsPreinstallTrackingEnabled { get; init; }

    public Action<AdjustAttribution>? AttributionChangedDelegate { get; init; }

    /// <summary>Seconds that the service waits for the player's consent to tracking.</summary>
    public int AttConsentWaitingInterval { get; init; }

    public string? FbAppId { get; init; }

    public string? DefaultTracker { get; init; }
}
