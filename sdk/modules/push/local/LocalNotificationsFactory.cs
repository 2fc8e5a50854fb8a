using Kestrune.Logging;

namespace Kestrune.PushNotifications;

/// <summary>Chooses the local notifications that suit the device.</summary>
public static class LocalNotificationsFactory
{
    public static ILocalNotifications Create(IPushNotificationsProxy proxy, ILoggerFactory loggerFactory) =>
        new AndroidLocalNotifications(proxy, loggerFactory.GetPushNotificationsLogger<AndroidLocalNotifications>());
}
