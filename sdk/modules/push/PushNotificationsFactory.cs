using Engine;

namespace Kestrune.PushNotifications;

/// <summary>The messages of a game that brings none of its own.</summary>
public static class PushNotificationsFactory
{
    static readonly PerGame<IPushNotifications> pushNotifications = new(() => new NoPushNotifications());

    public static IPushNotifications PushNotifications => pushNotifications.Value;
}
