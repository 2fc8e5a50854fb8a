namespace Engine;

/// <summary>What a routine gives back to say when it goes on; null goes on in the next frame. Several routines can share one.</summary>
public abstract class Wait
{
    /// <summary>Of the game's own time.</summary>
    public static Wait Seconds(float seconds) => new TimeWait(seconds, real: false);

    /// <summary>Of real time, whatever the game's own time does.</summary>
    public static Wait RealSeconds(float seconds) => new TimeWait(seconds, real: true);

    /// <summary>Until so many more frames have begun.</summary>
    public static Wait Frames(int count) => new FrameWait(count);

    /// <summary>When a wait that begins now will end, for those that know it.</summary>
    internal virtual double EndFromNow(GameClock clock) => 0;

    internal abstract bool IsOver(GameClock clock, double end);

    sealed class FrameWait(int count) : Wait
    {
        internal override double EndFromNow(GameClock clock) => clock.Frame + count;

        internal override bool IsOver(GameClock clock, double end) => clock.Frame >= end;
    }

    sealed class TimeWait(float seconds, bool real) : Wait
    {
        internal override double EndFromNow(GameClock clock) => Now(clock) + seconds;

        internal override bool IsOver(GameClock clock, double end) => Now(clock) >= end - GameClock.Allowance;

        double Now(GameClock clock) => real ? clock.SinceStart.TotalSeconds : clock.GameSeconds;
    }
}
