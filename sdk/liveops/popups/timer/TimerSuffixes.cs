namespace KestRune.LiveOps;

/// <summary>The unit suffixes that a bundle gives a timer.</summary>
public sealed class TimerSuffixes(string days, string hours, string minutes, string seconds) : BaseTimerModificator
{
    public override string GetDaysSuffix() => days;

    public override string GetHoursSuffix() => hours;

    public override string GetMinutesSuffix() => minutes;

    public override string GetSecondsSuffix() => seconds;
}
