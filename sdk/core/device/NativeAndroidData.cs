using Engine;
using KestRune.Analytics;
using Kestrune.Logging;
using Platform;

namespace KestRune;

/// <summary>Facts about the device and the installation, as the JSON texts that reports pass on unread.</summary>
public static class NativeAndroidData
{
    const int FirstApiLevelWithInstallSource = 30;

    public static string GetCarrierData() => CarrierData.Text.Value;

    public static string GetDeviceData() => DeviceData.Text.Value;

    public static string GetDeviceInstallData() => InstallData.Package.Value;

    public static string GetPlayStoreAvailableData() => InstallData.Store.Value;

    public static int GetSdkVersion() => SystemVersion.ApiLevel.Value;

    public static string GetInstallSourceData()
    {
        if (GetSdkVersion() >= FirstApiLevelWithInstallSource) return InstallSource.Text.Value;
        Log.Warning("[RORIDU][InstallData] Failed to get InstallSourceInfo. Build.VERSION < 30");
        return "";
    }

    public static bool IsInstalledFromGooglePlayStore() =>
        GetInstallSourceData().Contains("\"installingPackageName\":\"com.android.vending\"", StringComparison.Ordinal);

    /// <summary>Never ends when the store does not answer, so a caller that cannot wait has to set a time limit.</summary>
    public static Task<InstallReferrerProbeResult> RequestInstallReferrerData()
    {
        var answer = new Completion<InstallReferrerProbeResult>();
        var callback = new InstallReferrerCallback();
        callback.Completed += (result, _, isTransientFailure) => answer.Complete(new InstallReferrerProbeResult(result, isTransientFailure));
        InstallData.RequestReferrer(callback.onCompleted);
        return answer.Task;
    }
}
