using Engine;

namespace KestRune.LiveOps;

/// <summary>Letters for a timer that come with its template.</summary>
public abstract class BaseTimerModificator : Component, ITimerModificator
{
    public abstract string GetDaysSuffix();

    public abstract string GetHoursSuffix();

    public abstract string GetMinutesSuffix();

    public abstract string GetSecondsSuffix();
}
