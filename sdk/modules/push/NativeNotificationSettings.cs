using KestRune;
using Platform;

namespace Kestrune.PushNotifications;

/// <summary>The system's page about the game's notifications.</summary>
public static class NativeNotificationSettings
{
    public static void Open() => new Action(SettingsPage.Open).SafeInvoke();
}
