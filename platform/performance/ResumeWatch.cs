using Engine;

namespace Platform;

/// <summary>Times the game's return after it was put aside.</summary>
public sealed class ResumeWatch
{
    public static readonly Answer<int?> Milliseconds = new("resume_time", "milliseconds that a return takes; the true time", () => null);

    WorkTimer sinceReturn = WorkTimer.Start();

    public void SetEnabled(bool enable)
    {
        var lifecycle = RunningGame.Current.Lifecycle;
        lifecycle.PauseChanged -= OnPauseChanged;
        if (enable) lifecycle.PauseChanged += OnPauseChanged;
    }

    public int GetTimeSinceActivityStarted() => Milliseconds.Value ?? (int)sinceReturn.Elapsed.TotalMilliseconds;

    void OnPauseChanged(bool paused)
    {
        if (!paused) sinceReturn = WorkTimer.Start();
    }
}
