/*
 * Builds the Android implementation with its own logger and the caller's permissions object, which
 * it consults before passing on a message that arrives.
 */
using Kestrune.Logging;

namespace Kestrune.PushNotifications;

/// <summary>Chooses the remote notifications that suit the device.</summary>
public static class RemoteNotificationsFactory
{
    public static IRemotePushNotifications Create(
        IPushNotificationsProxy proxy, ILoggerFactory loggerFactory, IPushNotificationsPermissions permissions) =>
        new AndroidRemotePushNotifications(proxy, permissions, loggerFactory.GetPushNotificationsLogger<AndroidRemotePushNotifications>());
}
