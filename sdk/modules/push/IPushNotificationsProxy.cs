namespace Kestrune.PushNotifications;

/// <summary>All that the push module needs of the SDK.</summary>
public interface IPushNotificationsProxy
{
    /// <summary>True when the game gains the focus.</summary>
    event Action<bool>? ApplicationFocusEvent;

    event Action<float>? UpdateEvent;

    string InstallId { get; }

    string ExternalId { get; }

    string? AppId { get; }

    string? BuildVariant { get; }

    Task<bool> ShowPopup(string title, string body, string okText, string? cancelText);

    /// <summary>Sends the request without waiting for the answer.</summary>
    void SendPushTokenRequest(string? appId, string installId, string? pushToken, string permissionLevel, string os, string? buildVariant);

    IPushNotificationsData GetPushNotificationsData();

    void SetPushNotificationsData(IPushNotificationsData data);
}
