using Engine;

namespace Kestrune.Ads;

/// <summary>A moment from which time can be measured with or without the time that the game was paused.</summary>
/// <param name="Date">In UTC.</param>
/// <param name="Pause">The seconds of all pauses until then.</param>
public readonly record struct DateTimeWithPause(DateTime Date, float Pause)
{
    // Counted from the start, since the system's clock may be changed meanwhile.
    public static DateTimeWithPause UtcNow => new(Clock.StartedAt.UtcDateTime + Clock.SinceStart, AdManager.StaticProxy!.AppInfo.TotalPauseTime);

    static GameClock Clock => RunningGame.Current.Clock;

    public float SecondsPassed(bool includePauseTime)
    {
        var now = UtcNow;
        var total = (float)(now.Date - Date).TotalSeconds;
        return includePauseTime ? total : total - (now.Pause - Pause);
    }
}
