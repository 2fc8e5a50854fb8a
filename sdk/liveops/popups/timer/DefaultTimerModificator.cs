namespace KestRune.LiveOps;

/// <summary>The unit suffixes of a timer whose template names none.</summary>
public sealed class DefaultTimerModificator : ITimerModificator
{
    public string GetDaysSuffix() => "d";

    public string GetHoursSuffix() => "h";

    public string GetMinutesSuffix() => "m";

    public string GetSecondsSuffix() => "s";
}
