/*
 * Brings up the permission question when the configuration calls for it and the status is still
 * NotDetermined or Provisional; an explanation can come first.
 */
using KestRune;
using Kestrune.Logging;
using Kestrune.PushNotifications;

namespace Kestrune.Popups;

/// <summary>Asks for permission to send notifications.</summary>
public class PushNotificationsPopup : Popup
{
    public override string Name => "Allow_Notifications";

    public bool ShouldShowPreemptivePopup => SDK.RemoteConfig.GetBool("should_show_push_preemptive_popup");

    public override bool ShouldShow(PopupsTriggerConfigHelper.TriggerCondition condition)
    {
        if (!base.ShouldShow(condition)) return false;
        var status = SDK.PushNotifications.PermissionStatus;
        Log.Info($"[RORIDU][Popups] > PermissionStatus: {status} in [NotDetermined, Provisional]");
        return status is PermissionStatus.NotDetermined or PermissionStatus.Provisional;
    }

    public override async Task Show(string source)
    {
        // With the setting off, the system's question comes at once. With it on, a false answer
        // ends here without asking the system; the base explanation answers true, so only an
        // override can stop the question.
        if (ShouldShowPreemptivePopup && !await ShowPreemptivePopup()) return;
        await SDK.PushNotifications.AskForPermissionsAsync();
    }

    /// <summary>An explanation before the system's question. False when the player wants no more of it.</summary>
    protected virtual Task<bool> ShowPreemptivePopup() => Task.FromResult(true);
}
