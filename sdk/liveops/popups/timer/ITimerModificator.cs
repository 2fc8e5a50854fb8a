namespace KestRune.LiveOps;

/// <summary>The letters behind the numbers of a timer.</summary>
public interface ITimerModificator
{
    string GetDaysSuffix();

    string GetHoursSuffix();

    string GetMinutesSuffix();

    string GetSecondsSuffix();
}
