using Kestrune.Logging;
using Platform;

namespace KestRune;

/// <summary>Opens the system's settings page for this game.</summary>
public static class OpenNativeSettings
{
    public static void Open()
    {
        try
        {
            SettingsPage.Open();
        }
        catch (Exception error)
        {
            Log.Info(error.Message);
        }
    }
}
