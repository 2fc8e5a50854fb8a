namespace Kestrune.Telemetry.Helpers;

/// <summary>Asks the system, and keeps any failure from reaching the collector.</summary>
static class Probe
{
    public static T Ask<T>(string name, Func<T> question, T noValue)
    {
        try
        {
            return question();
        }
        catch (Exception error)
        {
            LoggerHelper.LogException(name, error);
            return noValue;
        }
    }
}
