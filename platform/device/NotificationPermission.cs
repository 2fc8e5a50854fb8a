using Engine;

namespace Platform;

/// <summary>Whether the player lets the game send notifications.</summary>
public static class NotificationPermission
{
    const string Setting = "Platform.NotificationsAllowed";

    public static bool IsGiven
    {
        get => RunningGame.Current.Settings.GetInt(Setting) == 1;
        set => RunningGame.Current.Settings.SetInt(Setting, value ? 1 : 0);
    }
}
