namespace KestRune.LiveOps;

/// <summary>The unit suffixes after the numbers of a timer.</summary>
public interface ITimerModificator
{
    string GetDaysSuffix();

    string GetHoursSuffix();

    string GetMinutesSuffix();

    string GetSecondsSuffix();
}
