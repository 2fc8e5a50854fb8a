using Engine;

namespace KestRune.Analytics;

/// <summary>
/// Decides at each start and each return whether the player's session goes on or a new one begins. Times are in UTC, lengths
/// in seconds.
/// </summary>
public class AnalyticsSessionHelper(TimeProvider timeProvider)
{
    const string StartTimeKey = "KRN_SessionStartTime";
    const string NumberKey = "KRN_SessionNumber";
    const string TotalBreakLengthKey = "KRN_Session_TotalBreakLength";
    const string LifetimeSessionLengthKey = "KRN_Session_LifetimeSessionLength";
    const string LifetimeBreakLengthKey = "KRN_Session_LifetimeBreakLength";

    readonly LastAliveTime lastAlive = new();
    bool appWasPaused;
    float sessionDelta;

    public event Action? SessionStarted;

    /// <summary>Raised while all figures still describe the session that has ended.</summary>
    public event Action? SessionEnded;

    public event Action? SessionResumed;

    /// <summary>1 for the first session of an install.</summary>
    public static int SessionNumber
    {
        get => Settings.GetInt(NumberKey);
        private set => Settings.SetInt(NumberKey, value);
    }

    /// <summary>A break that is longer ends the session.</summary>
    public int SessionTimeout { get; set; } = 300;

    /// <summary>True after a start of the game, false after a return from a pause.</summary>
    public bool IsFreshStart { get; private set; }

    public float SessionLastBreakLength { get; private set; }

    public DateTime SessionStartTime
    {
        get => StoredSettingsEx.GetDateTime(StartTimeKey, DateTime.MinValue);
        set => StoredSettingsEx.SetDateTime(StartTimeKey, value);
    }

    /// <summary>When the game was last seen running. After a kill that is all there is to go by.</summary>
    public DateTime SessionEndTime
    {
        get => lastAlive.Value;
        set => lastAlive.Value = value;
    }

    public bool SessionEndTimeExists => LastAliveTime.Exists;

    public float SessionTotalBreakLength
    {
        get => Settings.GetFloat(TotalBreakLengthKey);
        private set => Settings.SetFloat(TotalBreakLengthKey, value);
    }

    /// <summary>The total length of all sessions that have ended, breaks included.</summary>
    public float LifetimeSessionLength
    {
        get => Settings.GetFloat(LifetimeSessionLengthKey);
        private set => Settings.SetFloat(LifetimeSessionLengthKey, value);
    }

    public float LifetimeBreakLength
    {
        get => Settings.GetFloat(LifetimeBreakLengthKey);
        private set => Settings.SetFloat(LifetimeBreakLengthKey, value);
    }

    static StoredSettings Settings => RunningGame.Current.Settings;

    DateTime Now => timeProvider.GetUtcNow().UtcDateTime;

    public void Init()
    {
        SDKCore.LifecycleHelper.OnApplicationPauseEvent += OnApplicationPause;
        SDKCore.LifecycleHelper.OnUpdate += OnUpdate;
    }

    public void CheckForSessionRestart(bool freshStart) => CheckForSessionRestartInternal(freshStart, force: false);

    public void DebugForceSessionRestart() => CheckForSessionRestartInternal(freshStart: false, force: true);

    public float GetSessionLength(bool includeBackgroundTime) =>
        (float)(Now - SessionStartTime).TotalSeconds - (includeBackgroundTime ? 0 : SessionTotalBreakLength);

    public float GetLifetimeSessionLength(bool includeBackgroundTime) =>
        LifetimeSessionLength + GetSessionLength(includeBackgroundTime) - (includeBackgroundTime ? 0 : LifetimeBreakLength);

    protected virtual void OnApplicationPause(bool paused, float pauseDuration)
    {
        if (paused) lastAlive.Store();
        else if (appWasPaused) CheckForSessionRestart(freshStart: false);
        appWasPaused = paused;
    }

    void OnUpdate(float deltaTime)
    {
        sessionDelta -= deltaTime;
        if (sessionDelta > 0) return;
        sessionDelta += 1;
        FollowClockBack();
        lastAlive.Note(Now);
    }

    void CheckForSessionRestartInternal(bool freshStart, bool force)
    {
        IsFreshStart = freshStart;
        FollowClockBack();
        var gap = (Now - SessionEndTime).TotalSeconds;
        if (!SessionEndTimeExists)
        {
            StartSession();
        }
        else if (force || gap > SessionTimeout)
        {
            EndSession();
            StartSession();
        }
        else
        {
            ResumeSession((float)Math.Max(gap, 0));
        }

        SessionEndTime = Now;
    }

    // Without this a session whose clock is set back would have a negative length, which the sum of all sessions would keep.
    void FollowClockBack()
    {
        if (SessionEndTimeExists && Now < SessionEndTime) SessionStartTime += Now - SessionEndTime;
    }

    void StartSession()
    {
        SessionNumber++;
        SessionStartTime = Now;
        SessionTotalBreakLength = 0;
        SessionLastBreakLength = 0;
        SessionStarted?.SafeInvoke();
        ActionExtensions.SafeInvoke(Storage.Session.DeleteAll);
    }

    void ResumeSession(float breakLength)
    {
        SessionTotalBreakLength += breakLength;
        SessionLastBreakLength = breakLength;
        SessionResumed?.SafeInvoke();
    }

    void EndSession()
    {
        LifetimeSessionLength += (float)(SessionEndTime - SessionStartTime).TotalSeconds;
        LifetimeBreakLength += SessionTotalBreakLength;
        SessionEnded?.SafeInvoke();
    }
}
