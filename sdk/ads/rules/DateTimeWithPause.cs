using Engine;

namespace Kestrune.Ads;

/// <summary>A moment from which time can be measured with or without the time that the game was paused.</summary>
/// <param name="Date">In UTC.</param>
/// <param name="Pause">The seconds of all pauses until then.</param>
public readonly record struct DateTimeWithPause(DateTime Date, float Pause)
{
    public static DateTimeWithPause UtcNow => new(RunningGame.Current.Clock.UtcNow, AdManager.StaticProxy!.AppInfo.TotalPauseTime);

    public float SecondsPassed(bool includePauseTime)
    {
        var now = UtcNow;
        var total = (float)(now.Date - Date).TotalSeconds;
        return includePauseTime ? total : total - (now.Pause - Pause);
    }
}
