/*
 * Builds the push module from a proxy, analytics and loggers, and gives access to the instance in
 * use. Create only constructs the parts and hands them to one another; no events are attached
 * until Init is called on the result. The default instance uses the SDK's own proxy, and assigning
 * the property puts another implementation in its place.
 */
using Engine;
using KestRune;
using Kestrune.Analytics;
using Kestrune.Logging;

namespace Kestrune.PushNotifications;

/// <summary>Puts the module together, and holds the one that a game gets when it brings none of its own.</summary>
public static class PushNotificationsFactory
{
    static readonly PerGame<IPushNotifications> pushNotifications =
        new(() => Create(new PlatformPushNotificationsProxy(), SDKCore.GetModule<IAnalytics>(), LoggerFactory.Default));

    public static IPushNotifications PushNotifications
    {
        get => pushNotifications.Value;
        set => pushNotifications.Value = value;
    }

    public static IPushNotifications Create(IPushNotificationsProxy proxy, IAnalytics? analytics, ILoggerFactory loggerFactory)
    {
        var permissions = PushNotificationsPermissionsFactory.Create(proxy);
        var local = LocalNotificationsFactory.Create(proxy, loggerFactory);
        // The remote part shares the permissions object with PushNotifications, so both judge by
        // the same status. It must therefore be made first.
        var remote = RemoteNotificationsFactory.Create(proxy, loggerFactory, permissions);
        var sender = new PushTokenSender(proxy, loggerFactory.GetPushNotificationsLogger<PushTokenSender>());
        return new PushNotifications(analytics, permissions, remote, local, sender, loggerFactory.GetPushNotificationsLogger<PushNotifications>());
    }
}
