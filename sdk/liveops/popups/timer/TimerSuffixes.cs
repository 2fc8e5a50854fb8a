namespace KestRune.LiveOps;

/// <summary>The letters that a bundle writes down for a timer.</summary>
public sealed class TimerSuffixes(string days, string hours, string minutes, string seconds) : BaseTimerModificator
{
    public override string GetDaysSuffix() => days;

    public override string GetHoursSuffix() => hours;

    public override string GetMinutesSuffix() => minutes;

    public override string GetSecondsSuffix() => seconds;
}
