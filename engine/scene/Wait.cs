namespace Engine;

/// <summary>What a routine gives back to say when it goes on; null goes on in the next frame.</summary>
public abstract class Wait
{
    /// <summary>Of the game's own time.</summary>
    public static Wait Seconds(float seconds) => new TimeWait(seconds, real: false);

    /// <summary>Of real time, whatever the game's own time does.</summary>
    public static Wait RealSeconds(float seconds) => new TimeWait(seconds, real: true);

    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    /// <summary>Called each time the routine hands it over, since one wait may be handed over again and again.</summary>
    internal virtual void Begin(GameClock clock)
    {
    }

    internal abstract bool IsOver(GameClock clock);

    sealed class TimeWait(float seconds, bool real) : Wait
    {
        double end;

        internal override void Begin(GameClock clock) => end = Now(clock) + seconds;

        internal override bool IsOver(GameClock clock) => Now(clock) >= end - GameClock.Allowance;

        double Now(GameClock clock) => real ? clock.SinceStart.TotalSeconds : clock.GameSeconds;
    }

    sealed class ConditionWait(Func<bool> condition) : Wait
    {
        internal override bool IsOver(GameClock clock) => condition();
    }
}
