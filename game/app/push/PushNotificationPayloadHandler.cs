using KestRune.UI;

namespace Blackjack.PushNotifications;

/// <summary>Acts on one key of an opened message, and leaves messages without it alone.</summary>
abstract class PushNotificationPayloadHandler(INavigation navigation)
{
    protected INavigation Navigation { get; } = navigation;

    public abstract void Handle(IReadOnlyDictionary<string, object?> payload);
}
