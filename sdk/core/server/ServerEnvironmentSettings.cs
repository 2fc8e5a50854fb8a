namespace KestRune.GameServer;

/// <summary>Where the servers of one environment are, and the key that signs what they must be able to trust.</summary>
public sealed class ServerEnvironmentSettings
{
    public string? ServerUrl { get; set; }

    public string? SignatureKey { get; set; }

    public string? AgeVerificationGateUrl { get; set; }
}
