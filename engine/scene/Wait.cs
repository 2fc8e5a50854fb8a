namespace Engine;

/// <summary>What a routine yields to say when it goes on; null goes on in the next frame. Several routines can share one.</summary>
public abstract class Wait
{
    /// <summary>Waits for seconds of game time.</summary>
    public static Wait Seconds(float seconds) => new TimeWait(seconds, real: false);

    /// <summary>Waits for seconds of real time, however game time is scaled.</summary>
    public static Wait RealSeconds(float seconds) => new TimeWait(seconds, real: true);

    /// <summary>Waits until so many more frames have begun.</summary>
    public static Wait Frames(int count) => new FrameWait(count);

    /// <summary>When the wait would end if it began now. Only waits of a fixed length override this.</summary>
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
