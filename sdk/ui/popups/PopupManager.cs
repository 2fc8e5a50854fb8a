/*
 * Keeps a count of app starts for each popup name and tests it, together with the game starts of
 * this run, against the remote configuration. The order of calls is to register the popups, then
 * call IncrementAppStartCount, then ShowPopups as often as needed. App start counts are loaded
 * when Instance creates the manager and saved when they change, while the game start count lives
 * only in memory and begins at 0.
 */
using Engine;
using KestRune;
using Kestrune.Logging;

namespace Kestrune.Popups;

/// <summary>Shows one popup after another, in the order and at the moments that the configuration names.</summary>
public class PopupManager
{
    const string AppStartCountSetting = "KRN_PopupManager_AppStartCount";
    const string TrackingPopup = "IDFA";

    static readonly PerGame<PopupManager?> instance = new(() => null);

    readonly Dictionary<string, Popup> registeredPopups = [];
    Dictionary<string, int> appStartCountPerPopup = [];
    bool appStartIncremented;
    int gameStartCount;

    public static PopupManager Instance
    {
        get => instance.Value ?? CreateInstance();
        set => instance.Value = value;
    }

    /// <summary>
    /// A second popup with the same name takes the place of the first.
    /// </summary>
    public void RegisterPopup(Popup popup) => registeredPopups[popup.Name] = popup;

    public void RegisterStandardPopups()
    {
        RegisterPopup(new IDFAPopup());
        RegisterPopup(new PushNotificationsPopup());
        RegisterPopup(new PushNotificationsOptInRetryPopup());
        RegisterPopup(new RateUsPopup());
        RegisterPopup(new GoogleCMPPopup());
    }

    /// <summary>Counts this start of the app, once in a run. Call it when all popups are registered.</summary>
    public void IncrementAppStartCount()
    {
        if (appStartIncremented) return;
        appStartIncremented = true;
        // From a stored count of 2, a start that counts gives 3; one that does not leaves 2, or
        // gives 0 if the popup asks for a reset.
        foreach (var (name, popup) in registeredPopups)
        {
            appStartCountPerPopup.TryAdd(name, 0);
            if (popup.IncrementAppStartCount()) popup.LogAppStartIncremented(++appStartCountPerPopup[name]);
            else if (popup.ResetAppStartCount()) appStartCountPerPopup[name] = 0;
        }

        SaveCounts();
    }

    public void IncrementGameStartCount() => gameStartCount++;

    /// <summary>Ends when the last popup that was due has closed.</summary>
    /// <param name="source">Passed to the popups and to the log; it decides nothing.</param>
    public async Task ShowPopups(string source)
    {
        var order = PopupsTriggerConfigHelper.PopupOrder();
        Log.Info($"[RORIDU][Popups] ShowPopups(\"{source}\")");
        Log.Info($"[RORIDU][Popups] Registered popups: {string.Join(", ", registeredPopups.Keys)}");
        Log.Info($"[RORIDU][Popups] Popup order: {string.Join(", ", order)}");
        foreach (var name in order)
        {
            if (!registeredPopups.TryGetValue(name, out var popup))
            {
                Log.Info($"[RORIDU][Popups] Popup \"{name}\" not registered");
                continue;
            }

            // The lookup throws for a name without a count, so IncrementAppStartCount must have
            // run after the popup was registered. The condition is built anew for each popup, so a
            // game start counted while an earlier popup was open is seen here.
            var condition = new PopupsTriggerConfigHelper.TriggerCondition(appStartCountPerPopup[popup.Name], gameStartCount);
            Log.Info($"[RORIDU][Popups] ShouldShow \"{name}\"");
            var due = popup.ShouldShow(condition);
            Log.Info($"[RORIDU][Popups] > Result: {due}");
            if (due) await popup.Show(source);
        }
    }

    internal void DebugSetAppStart(int newValue) => SetCounts(static name => name != TrackingPopup, newValue);

    internal void DebugSetIdfaAppStart(int newValue) => SetCounts(static name => name == TrackingPopup, newValue);

    internal void DebugChangeGameStartCounter(int newValue) => gameStartCount = newValue;

    protected virtual void Init() => appStartCountPerPopup = StoredSettingsEx.GetObject<Dictionary<string, int>?>(AppStartCountSetting, null) ?? [];

    static PopupManager CreateInstance()
    {
        // Stored before Init runs, so that a use of Instance during Init finds this object instead
        // of making a second one.
        var made = instance.Value = new PopupManager();
        made.Init();
        return made;
    }

    void SetCounts(Func<string, bool> which, int newValue)
    {
        // Changes only names that already have a count. The keys are copied first, so that the
        // loop does not walk the dictionary it writes to.
        foreach (var name in appStartCountPerPopup.Keys.Where(which).ToArray()) appStartCountPerPopup[name] = newValue;
        SaveCounts();
    }

    void SaveCounts() => StoredSettingsEx.SetObject(AppStartCountSetting, appStartCountPerPopup);
}
