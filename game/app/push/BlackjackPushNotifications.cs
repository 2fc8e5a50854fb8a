using KestRune.UI;

namespace Blackjack;

/// <summary>Would take the player where an opened message leads, and pay what it brings. No messages come yet.</summary>
public sealed class BlackjackPushNotifications : IDisposable
{
    /// <summary>The place named by the message that started the game, once.</summary>
    public string? PopOpenPushNotification() => null;

    public void Initialize(INavigation navigation, DailyChallengeManager dailyChallengeManager)
    {
    }

    public void Dispose()
    {
    }
}
