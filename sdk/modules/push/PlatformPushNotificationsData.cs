/*
 * Persists what the push module must remember: the registered categories, whether permission was
 * asked for, and the push token. Each property reads and writes its own key directly, so nothing
 * is cached here and no separate save is needed.
 */
using Engine;
using KestRune;

namespace Kestrune.PushNotifications;

/// <summary>Keeps each value in a stored setting of its own.</summary>
public sealed class PlatformPushNotificationsData : IPushNotificationsData
{
    const string CategoriesKey = "LastRegisteredLocalPushNotificationsCategories";
    const string RequestedKey = "KRN_PushNotifications_Android_PermissionWasRequested";
    const string TokenKey = "KRN_AndroidRemotePushNotifications_PushToken";

    public List<string> RegisteredCategoryIds
    {
        // With nothing stored this is a fresh empty list, which is kept only if it is assigned
        // back.
        get => StoredSettingsEx.GetObject<List<string>?>(CategoriesKey, null) ?? [];
        set => StoredSettingsEx.SetObject(CategoriesKey, value);
    }

    public bool PermissionWasRequested
    {
        get => StoredSettingsEx.GetBool(RequestedKey, defaultValue: false);
        set => StoredSettingsEx.SetBool(RequestedKey, value);
    }

    public string? PushToken
    {
        get => RunningGame.Current.Settings.GetText(TokenKey, null);
        set
        {
            // Null deletes the key, so the getter then returns its null default.
            if (value == null) RunningGame.Current.Settings.Delete(TokenKey);
            else RunningGame.Current.Settings.SetText(TokenKey, value);
        }
    }
}
