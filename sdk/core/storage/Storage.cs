using Engine;

namespace KestRune;

/// <summary>Where records are kept: for good, for a session or for a day.</summary>
public static class Storage
{
    public const string LastTimeCheckedPrefsKey = "KRN_Storage_LastTimeChecked";

    static readonly PerGame<StorageContainer> session = new(() => new StorageContainer("SessionStorage"));
    static readonly PerGame<StorageContainer> daily = new(() => new StorageContainer("DailyStorage"));
    static readonly PerGame<DateTime> lastCheckTime = new(DateTime.MinValue);
    static readonly PerGame<Action?> newDay = new(() => null);

    /// <summary>The player's calendar shows another day, be it a later or an earlier one.</summary>
    public static event Action? NewDay
    {
        add => newDay.Value += value;
        remove => newDay.Value -= value;
    }

    public static SimpleStorage Lifetime => SimpleStorage.Instance;

    /// <summary>Emptied whenever a new session starts.</summary>
    public static StorageContainer Session => session.Value;

    /// <summary>Emptied at each <see cref="NewDay"/>.</summary>
    public static StorageContainer Daily => daily.Value;

    public static void Init()
    {
        lastCheckTime.Value = StoredSettingsEx.GetDateTime(LastTimeCheckedPrefsKey, DateTime.MinValue).ToLocalTime();
        SDKCore.LifecycleHelper.StartRoutine(ClearRoutine());
    }

    public static void ClearIfNeeded()
    {
        var now = RunningGame.Current.Clock.LocalNow;
        if (now.Date == lastCheckTime.Value.Date) return;

        lastCheckTime.Value = now;
        StoredSettingsEx.SetDateTime(LastTimeCheckedPrefsKey, RunningGame.Current.Clock.UtcNow);
        newDay.Value?.SafeInvoke();
        Daily.DeleteAll();
    }

    static IEnumerator<Wait?> ClearRoutine()
    {
        var second = Wait.RealSeconds(1);
        while (true)
        {
            // A folder that cannot be deleted today may be tomorrow.
            ActionExtensions.SafeInvoke(ClearIfNeeded);
            yield return second;
        }
    }
}
