using System.Diagnostics;
using Raylib_cs;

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

    /// <summary>Waits out the rest of a frame. A late one does not hurry those after it.</summary>
    public void WaitForFrame(TimeSpan length)
    {
        due += length;
        if (due > Now) Wait(due - Now);
        else due = Now;
    }

    public void Wait(TimeSpan length) => Raylib.WaitTime(length.TotalSeconds);
}
