namespace KestRune.Analytics;

/// <summary>Finds out how the game came onto the device.</summary>
public interface IInstallSourceProbe
{
    bool TryGetInstallingPackageName(out string? installingPackageName);

    Task<InstallReferrerProbeResult> RequestInstallReferrerAsync();
}
