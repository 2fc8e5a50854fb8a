namespace KestRune.Analytics;

/// <summary>Where the game came from. The numbers are stored.</summary>
public enum InstallSourceDecision
{
    Unknown = 0,
    PlayStore = 1,
    NotPlayStore = 2,
}
