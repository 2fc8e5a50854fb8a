namespace Platform;

/// <summary>Whether the attribution service takes what it hears for real.</summary>
public enum AdjustEnvironment
{
    Sandbox,
    Production,
}
