/*
 * Turns what is known at a start of the game into events on the Analytics it is called on. Some
 * reports depend on the start itself: SDKCore.Stats says whether it is the first one or follows an
 * update. Others happen once for an install or a version, and remember that in the stored
 * settings. These write their mark only after the event is logged, so a kill or an exception
 * before that leaves the report to a later start. The device's own JSON goes through
 * LogEventWithTrigger, which adds why it is reported now.
 */
using Engine;

namespace KestRune.Analytics;

/// <summary>Reports of what is worth knowing about a start of the game: its time, the device, where the install came from.</summary>
public static class AnalyticsExtensions
{
    /// <summary>
    /// Holds the version that last reported its ids, not a flag. Renaming any of these three keys
    /// would make existing installs report again.
    /// </summary>
    const string UserIdsLoggedPrefsKey = "KRN_AnalyticsExtensions_UserIdsLoggedForVersion";
    const string AdTrackingStatusLoggedPrefsKey = "KRN_AnalyticsExtensions_AdTrackingStatusLogged";
    const string ReferrerLoggedPrefsKey = "KRN_InstallData_InstallReferrerDataWasLogged";

    static bool InstallReferrerDataWasLogged
    {
        get => StoredSettingsEx.GetBool(ReferrerLoggedPrefsKey, defaultValue: false);
        set => StoredSettingsEx.SetBool(ReferrerLoggedPrefsKey, value);
    }

    static bool IsFirstStart => SDKCore.Stats.FirstStartup;

    /// <summary>The facts of a device hardly change, so each version of the game reports them once.</summary>
    static bool FactsAreDue => IsFirstStart || SDKCore.Stats.IsUpdated;

    /// <summary>
    /// Whatever is not a first start counts as an update. If LogUserIds fails on the first start
    /// and succeeds on the second, its event says "update".
    /// </summary>
    static string Trigger => IsFirstStart ? "firstopen" : "update";

    public static void LogStartupTime(this Analytics analytics)
    {
        // Without an initialised StartupTime there is nothing to measure from, so no event is
        // sent. A first start gets its own event name, which keeps its times apart from later
        // ones.
        if (!StartupTime.Initialized()) return;
        analytics.LogEvent(IsFirstStart ? AnalyticEvents.AppStartTimeFirst : AnalyticEvents.AppStartTime, new()
        {
            ["time"] = StartupTime.GetTimeFromStartup(),
            ["engine"] = (long)RunningGame.Current.Age.TotalMilliseconds,
            ["sysctl"] = StartupTime.GetTimeFromStartupSysctl(),
        });
    }

    /// <summary>
    /// Nothing is stored here, so a second call during the first start would log the events again.
    /// An install from Google Play gets both events, the general one first.
    /// </summary>
    public static void LogIfAppFirstStartup(this Analytics analytics)
    {
        if (!IsFirstStart) return;
        analytics.LogEvent(AnalyticEvents.AppFirstOpen);
        if (NativeAndroidData.IsInstalledFromGooglePlayStore()) analytics.LogEvent(AnalyticEvents.GooglePlayFirstOpen);
    }

    /// <summary>Tells once whether advertisers may recognise the player.</summary>
    public static async Task LogAdTrackingStatus(this Analytics analytics)
    {
        if (StoredSettingsEx.GetBool(AdTrackingStatusLoggedPrefsKey, defaultValue: false)) return;
        // The await binds before the pattern, so the id itself is compared. Either of the two
        // values counts as tracking being off.
        var limited = await IDFAHelper.GetAsync() is "" or IDFAHelper.ZeroIDFA;
        analytics.LogEvent(limited ? AnalyticEvents.AdTrackingOff : AnalyticEvents.AdTrackingOn, []);
        StoredSettingsEx.SetBool(AdTrackingStatusLoggedPrefsKey, true);
    }

    public static void LogIfAppUpdated(this Analytics analytics)
    {
        if (!SDKCore.Stats.IsUpdated) return;
        var (from, to) = (SDKCore.Stats.PrevAppVersion, SDKCore.Stats.AppVersion);
        // The new version is also the event's argument, with "to" as its type, while the payload
        // holds both versions.
        analytics.LogEvent(AnalyticEvents.AppUpdate, "to", to, analytics.GameType, ScreenNames.AppStart, new() { ["from"] = from, ["to"] = to });
    }

    /// <summary>
    /// The install facts follow the first start or an update, but the referrer has a mark of its
    /// own. It is therefore asked for at each call until an answer has one.
    /// </summary>
    public static async Task LogAndroidInstallData(this Analytics analytics)
    {
        if (FactsAreDue)
        {
            analytics.LogEventWithTrigger("InstallSourceInfo", NativeAndroidData.GetInstallSourceData());
            analytics.LogEventWithTrigger("GP_Init", NativeAndroidData.GetPlayStoreAvailableData());
            analytics.LogEventWithTrigger("PackageInfo_Android", NativeAndroidData.GetDeviceInstallData());
        }

        if (InstallReferrerDataWasLogged) return;
        var answer = await NativeAndroidData.RequestInstallReferrerData();
        // Leaving without setting the mark lets the next call ask again, whether the store failed
        // just now or knew of no referrer.
        if (!answer.HasReferrer) return;
        analytics.LogEvent("GP_Install_Referrer", JSON.Deserialize<Dictionary<string, object?>>(answer.ReferrerJson));
        InstallReferrerDataWasLogged = true;
    }

    public static void LogAndroidCarrierData(this Analytics analytics)
    {
        if (FactsAreDue) analytics.LogEventWithTrigger("CarrierInfo", NativeAndroidData.GetCarrierData());
    }

    public static void LogAndroidDeviceData(this Analytics analytics)
    {
        if (FactsAreDue) analytics.LogEventWithTrigger("DeviceInfo", NativeAndroidData.GetDeviceData());
    }

    /// <summary>Tells once for each version under which ids the other services know this install.</summary>
    public static async Task LogUserIds(this Analytics analytics)
    {
        var settings = RunningGame.Current.Settings;
        // With "1.4" stored and "1.5" running, the ids are reported again; with "1.5" stored, the
        // method ends before it asks any service.
        if (settings.GetText(UserIdsLoggedPrefsKey) == SDKCore.Stats.AppVersion) return;
        var firebaseId = await FirebaseAnalyticsTracker.GetInstanceId();
        var adjustId = await SDKCore.Adjust.GetId();
        analytics.LogEvent(AnalyticEvents.UserIds, new()
        {
            ["firebase_instance_id"] = firebaseId,
            ["appsflyer_id"] = SDKCore.AppsFlyer.GetAppsFlyerId(),
            ["adjust_id"] = adjustId,
            ["trigger"] = Trigger,
        });
        // Comes last, so that an exception from one of the id requests leaves the version unmarked
        // and the next call tries again.
        settings.SetText(UserIdsLoggedPrefsKey, SDKCore.Stats.AppVersion);
    }

    /// <summary>Logs a JSON object of the device's as it is, with the reason why it is reported now.</summary>
    public static void LogEventWithTrigger(this Analytics analytics, string eventName, string? payloadJson)
    {
        // A null or empty text and the JSON literal null all yield no event. Malformed JSON is not
        // caught here and throws to the caller.
        if (string.IsNullOrEmpty(payloadJson) || JSON.Deserialize<Dictionary<string, object?>>(payloadJson) is not { } payload) return;
        // Assigning by index replaces a "trigger" that the device's JSON may already hold, where
        // Add would throw.
        payload["trigger"] = Trigger;
        analytics.LogEvent(eventName, payload);
    }
}
