using System.Diagnostics;

namespace Engine;

/// <summary>Real time for a game in a window.</summary>
sealed class HostTime
{
    readonly Stopwatch watch = Stopwatch.StartNew();
    DateTimeOffset lastWall;
    TimeSpan last;
    TimeSpan due;

    public TimeSpan Now => watch.Elapsed;

    public void Start()
    {
        last = Now;
        due = Now;
        lastWall = DateTimeOffset.Now;
    }

    /// <summary>The time since the last call. The game's clock follows the system's, which may be set or change its zone.</summary>
    public TimeSpan Next(RunningGame game)
    {
        var (now, wall) = (Now, DateTimeOffset.Now);
        var (elapsed, elapsedOnWall) = (now - last, wall - lastWall);
        (last, lastWall) = (now, wall);

        // On some systems the watch stands still while the machine sleeps.
        if (elapsedOnWall - elapsed > Lifecycle.LongestFrame) elapsed = elapsedOnWall;
        if (game.Setup.StartTime == null) game.Clock.SetNow(wall - elapsed);
        return elapsed;
    }

    /// <summary>Sets when the next frame is due. A late one does not hurry those after it.</summary>
    public void PlanFrame(TimeSpan length)
    {
        due += length;
        if (due < Now) due = Now;
    }

    /// <summary>Waits for the next frame, but no longer than given. False when the frame is due.</summary>
    public bool WaitForFrame(TimeSpan longest)
    {
        var left = due - Now;
        if (left <= TimeSpan.Zero) return false;
        Wait(left < longest ? left : longest);
        return true;
    }

    // The library's own wait is more exact, because it spins through a twentieth of the time.
    public static void Wait(TimeSpan length) => Thread.Sleep((int)Math.Ceiling(length.TotalMilliseconds));
}
