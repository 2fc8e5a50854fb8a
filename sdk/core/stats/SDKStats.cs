using Engine;
using KestRune.Analytics;

namespace KestRune;

/// <summary>When the game was installed, how often it has been started, and which version ran before this one.</summary>
public sealed class SDKStats
{
    const string InstallDatePrefsKey = "KRN_Application_InstallDate";
    const string AppStartCountPrefsKey = "KRN_Application_AppStartCount";
    const string AppVersionPrefsKey = "KRN_AppVersion";
    const string FormerAppVersionPrefsKey = "AppVersion";

    static StoredSettings Settings => RunningGame.Current.Settings;

    public DateTime InstallDate { get; set; }

    /// <summary>The same as the current version, unless this is the first start after an update.</summary>
    public string PrevAppVersion { get; set; } = "";

    /// <summary>True in the first run after an update.</summary>
    public bool IsUpdated => PrevAppVersion != "" && PrevAppVersion != AppVersion;

    public int AppStartCount
    {
        get => Settings.GetInt(AppStartCountPrefsKey);
        set => Settings.SetInt(AppStartCountPrefsKey, value);
    }

    public bool FirstStartup => AppStartCount == 1;

    public string AppVersion => RunningGame.Current.Device.AppVersion;

    public int SessionCount => AnalyticsSessionHelper.SessionNumber;

    /// <summary>In seconds.</summary>
    public float SessionLength(bool includeBackgroundTime) => SDKCore.SessionHelper.GetSessionLength(includeBackgroundTime);

    /// <summary>In seconds, over all sessions of the install.</summary>
    public float LifetimeSessionLength(bool includeBackgroundTime) => SDKCore.SessionHelper.GetLifetimeSessionLength(includeBackgroundTime);

    public void Init()
    {
        if (!Settings.Has(InstallDatePrefsKey)) StoredSettingsEx.SetDateTime(InstallDatePrefsKey, RunningGame.Current.Clock.UtcNow);
        InstallDate = StoredSettingsEx.GetDateTime(InstallDatePrefsKey, DateTime.MinValue);

        // Installs from before the starts were counted have had at least as many as they had sessions.
        if (!Settings.Has(AppStartCountPrefsKey)) AppStartCount = SessionCount;
        AppStartCount++;

        StoredSettingsEx.RenameStringKey(FormerAppVersionPrefsKey, AppVersionPrefsKey);
        PrevAppVersion = Settings.GetText(AppVersionPrefsKey, AppVersion);
        Settings.SetText(AppVersionPrefsKey, AppVersion);
    }
}
