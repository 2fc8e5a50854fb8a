/*
 * Restarts a timer whenever the game leaves a pause, and reports the time since then unless an
 * answer sets a number. Until the first return, it counts from this object's creation.
 */
using Engine;

namespace Platform;

/// <summary>Measures how long the game takes to resume after a pause.</summary>
public sealed class ResumeWatch
{
    public static readonly Answer<int?> Milliseconds = new("resume_time", "milliseconds that a return takes; the true time", () => null);

    WorkTimer sinceReturn = WorkTimer.Start();

    public void SetEnabled(bool enable)
    {
        var lifecycle = RunningGame.Current.Lifecycle;
        // Removing the handler first keeps repeated enabling from subscribing it twice.
        lifecycle.PauseChanged -= OnPauseChanged;
        if (enable) lifecycle.PauseChanged += OnPauseChanged;
    }

    public int GetTimeSinceActivityStarted() => Milliseconds.Value ?? (int)sinceReturn.Elapsed.TotalMilliseconds;

    void OnPauseChanged(bool paused)
    {
        if (!paused) sinceReturn = WorkTimer.Start();
    }
}
