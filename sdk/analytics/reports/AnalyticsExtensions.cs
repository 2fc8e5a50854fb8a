using Engine;

namespace KestRune.Analytics;

/// <summary>Reports of what is worth knowing about a start of the game: its time, the device, where the install came from.</summary>
public static class AnalyticsExtensions
{
    const string AdTrackingStatusLoggedPrefsKey = "KRN_AnalyticsExtensions_AdTrackingStatusLogged";
    const string ReferrerLoggedPrefsKey = "KRN_InstallData_InstallReferrerDataWasLogged";

    static bool IsFirstStart => SDKCore.Stats.FirstStartup;

    static bool IsUpdated => SDKCore.Stats.PrevAppVersion != SDKCore.Stats.AppVersion;

    public static void LogStartupTime(this Analytics analytics) =>
        analytics.LogEvent(IsFirstStart ? "App_Start_Time_First" : "App_Start_Time", new()
        {
            ["time"] = StartupTime.GetTimeFromStartup(),
            ["engine"] = (long)RunningGame.Current.Clock.SinceStart.TotalMilliseconds,
            ["sysctl"] = StartupTime.GetTimeFromStartupSysctl(),
        });

    public static void LogIfAppFirstStartup(this Analytics analytics)
    {
        if (!IsFirstStart) return;
        analytics.LogEvent("App_First_Open");
        if (NativeAndroidData.IsInstalledFromGooglePlayStore()) analytics.LogEvent("GP_First_Open");
    }

    /// <summary>Tells once whether advertisers may recognise the player.</summary>
    public static async Task LogAdTrackingStatus(this Analytics analytics)
    {
        if (StoredSettingsEx.GetBool(AdTrackingStatusLoggedPrefsKey, defaultValue: false)) return;
        analytics.LogEvent(await IDFAHelper.GetAsync() is "" or IDFAHelper.ZeroIDFA ? "LAT" : "NOT_LAT", []);
        StoredSettingsEx.SetBool(AdTrackingStatusLoggedPrefsKey, true);
    }

    public static void LogIfAppUpdated(this Analytics analytics)
    {
        if (!IsUpdated) return;
        var (from, to) = (SDKCore.Stats.PrevAppVersion, SDKCore.Stats.AppVersion);
        analytics.LogEvent("App_Update", "to", to, analytics.GameType, "App_Start", new() { ["from"] = from, ["to"] = to });
    }

    public static async Task LogAndroidInstallData(this Analytics analytics)
    {
        analytics.LogFacts("InstallSourceInfo", NativeAndroidData.GetInstallSourceData);
        analytics.LogFacts("GP_Init", NativeAndroidData.GetPlayStoreAvailableData);
        analytics.LogFacts("PackageInfo_Android", NativeAndroidData.GetDeviceInstallData);

        if (StoredSettingsEx.GetBool(ReferrerLoggedPrefsKey, defaultValue: false)) return;
        var answer = await NativeAndroidData.RequestInstallReferrerData();
        if (!answer.HasReferrer) return;
        analytics.LogEvent("GP_Install_Referrer", JSON.Deserialize<Dictionary<string, object?>>(answer.ReferrerJson));
        StoredSettingsEx.SetBool(ReferrerLoggedPrefsKey, true);
    }

    public static void LogAndroidCarrierData(this Analytics analytics) => analytics.LogFacts("CarrierInfo", NativeAndroidData.GetCarrierData);

    public static void LogAndroidDeviceData(this Analytics analytics) => analytics.LogFacts("DeviceInfo", NativeAndroidData.GetDeviceData);

    // Such facts hardly change, so each version of the game reports them once.
    static void LogFacts(this Analytics analytics, string eventName, Func<string> getJson)
    {
        if (!IsFirstStart && !IsUpdated) return;
        if (getJson() is not { Length: > 0 } json) return;
        var payload = JSON.Deserialize<Dictionary<string, object?>>(json)!;
        payload["trigger"] = IsFirstStart ? "firstopen" : "update";
        analytics.LogEvent(eventName, payload);
    }
}
