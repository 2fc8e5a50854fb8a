using System.Diagnostics;

namespace Engine;

/// <summary>Real time for a game in a window.</summary>
sealed class HostTime
{
    static readonly TimeSpan BetweenLooksAtTheZone = TimeSpan.FromMinutes(1);

    readonly Stopwatch watch = Stopwatch.StartNew();
    DateTimeOffset lastWall;
    TimeSpan last;
    TimeSpan due;
    TimeSpan nextLookAtTheZone = BetweenLooksAtTheZone;

    public TimeSpan Now => watch.Elapsed;

    public void Start()
    {
        last = Now;
        due = Now;
        lastWall = DateTimeOffset.Now;
    }

    /// <summary>
    /// Returns the time since the last call. It also sets the game's clock by the system's, whose time or zone may have been changed.
    /// </summary>
    public TimeSpan Next(RunningGame game)
    {
        LookAtTheZoneWhenDue();
        var (now, wall) = (Now, DateTimeOffset.Now);
        var (elapsed, elapsedOnWall) = (now - last, wall - lastWall);
        (last, lastWall) = (now, wall);

        // On some systems the stopwatch stands still while the machine sleeps.
        if (elapsedOnWall - elapsed > Lifecycle.LongestFrame) elapsed = elapsedOnWall;
        if (game.Setup.StartTime == null) game.Clock.SetNow(wall - elapsed);
        return elapsed;
    }

    /// <summary>Sets when the next frame is due. The frames after a late one do not try to catch up.</summary>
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

    // Raylib's own wait is more exact, but it keeps the processor busy for a twentieth of the time.
    public static void Wait(TimeSpan length) => Thread.Sleep((int)Math.Ceiling(length.TotalMilliseconds));

    // The runtime reads the system's zone once and keeps it until told to forget it. To read it takes too long for every frame.
    void LookAtTheZoneWhenDue()
    {
        if (Now < nextLookAtTheZone) return;
        nextLookAtTheZone = Now + BetweenLooksAtTheZone;
        TimeZoneInfo.ClearCachedData();
    }
}
