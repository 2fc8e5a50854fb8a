namespace Kestrune.Telemetry.Helpers;

/// <summary>Asks the system so that its failure never reaches whoever measures.</summary>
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
