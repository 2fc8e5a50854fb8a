namespace Platform;

/// <summary>Whether the attribution service is told real data or test data.</summary>
public enum AdjustEnvironment
{
    Sandbox,
    Production,
}
