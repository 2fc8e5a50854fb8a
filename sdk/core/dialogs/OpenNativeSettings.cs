using Kestrune.Logging;
using Platform;

namespace KestRune;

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
