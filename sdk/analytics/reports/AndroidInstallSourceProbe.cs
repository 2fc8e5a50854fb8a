/*
 * Answers both questions of IInstallSourceProbe through NativeAndroidData, reading the installer's
 * name out of the install-source JSON and passing the referrer request straight on.
 */
using Kestrune.Logging;
using Newtonsoft.Json;

namespace KestRune.Analytics;

/// <summary>Asks the device how the game came onto it.</summary>
public sealed class AndroidInstallSourceProbe : IInstallSourceProbe
{
    const string InstallerKey = "installingPackageName";

    public bool TryGetInstallingPackageName(out string? installingPackageName)
    {
        installingPackageName = null;
        try
        {
            var source = JSON.Deserialize<Dictionary<string, string?>>(NativeAndroidData.GetInstallSourceData());
            // A missing key gives false and a null name. A key whose value is null gives true, so
            // callers must still check the name.
            return source != null && source.TryGetValue(InstallerKey, out installingPackageName);
        }
        catch (JsonException error)
        {
            Log.Warning($"[RORIDU][Firebase] Failed to parse install-source JSON: {error.Message}");
            return false;
        }
    }

    public Task<InstallReferrerProbeResult> RequestInstallReferrerAsync() => NativeAndroidData.RequestInstallReferrerData();
}
