namespace Platform;

/// <summary>What the system knows of the game's right to show notifications.</summary>
public enum PostPermission
{
    NotRequested,
    Allowed,
    Denied,
    DeniedDontAskAgain,
    RequestPending,
    NotificationsBlockedForApp,
}
