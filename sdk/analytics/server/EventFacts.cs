using System.Globalization;
using Engine;

namespace KestRune.Analytics;

/// <summary>What every event says about the moment at which it happened.</summary>
static class EventFacts
{
    public static string AppVersion => RunningGame.Current.Device.AppVersion;

    public static bool Offline => RunningGame.Current.Device.Network == NetworkReach.None;

    public static string TimeText(DateTime time) => time.ToString("O", CultureInfo.InvariantCulture);

    /// <summary>For a line of the log, which must not fail over an event that makes no sense.</summary>
    public static string Describe(Dictionary<string, object?>? values)
    {
        try
        {
            return JSON.Serialize(values);
        }
        catch (Exception error)
        {
            return error.Message;
        }
    }
}
