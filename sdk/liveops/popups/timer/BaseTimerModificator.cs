using Engine;

namespace KestRune.LiveOps;

/// <summary>The unit suffixes of a timer, such as "h" and "m", as its template gives them.</summary>
public abstract class BaseTimerModificator : Component, ITimerModificator
{
    public abstract string GetDaysSuffix();

    public abstract string GetHoursSuffix();

    public abstract string GetMinutesSuffix();

    public abstract string GetSecondsSuffix();
}
