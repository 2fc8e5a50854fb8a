/*
 * Offers the way to the system settings when the configuration calls for this popup and the
 * permission stands at Denied. ShouldShow asks the configuration first and reads the permission
 * only if that agrees. Show then waits for the native dialog and opens the settings only on a yes.
 */
using KestRune;
using Kestrune.Logging;
using Kestrune.PushNotifications;

namespace Kestrune.Popups;

/// <summary>Shows a player who once denied notifications how to allow them after all.</summary>
public sealed class PushNotificationsOptInRetryPopup : Popup
{
    public override string Name => "PushNotifications_Retry_OptIn";

    public override bool ShouldShow(PopupsTriggerConfigHelper.TriggerCondition condition)
    {
        if (!base.ShouldShow(condition)) return false;
        var status = SDK.PushNotifications.PermissionStatus;
        Log.Info($"[RORIDU][Popups] > PermissionStatus: {status} in [Denied]");
        return status == PermissionStatus.Denied;
    }

    public override async Task Show(string source)
    {
        var yes = await NativePopups.ShowPopup(
            Text("title", "Notifications not Available"),
            Text("body", "You have previously denied Notifications. Please go to settings to enable."),
            Text("yes", "Settings"),
            Text("no", "Cancel"));
        if (yes) SDK.PushNotifications.OpenNativeNotificationSettings();

        // Builds the key from the part, so "title" looks up "Native/PushRetryOptIn_title"; the
        // English text is the default.
        static string Text(string part, string otherwise) => LocalizationHelper.GetLocalizedStringWithDefaultValue(
            $"Native/PushRetryOptIn_{part}", otherwise, remoteKey: null, useDeviceLanguage: false);
    }
}
