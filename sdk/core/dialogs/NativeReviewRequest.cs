using Platform;

namespace KestRune;

/// <summary>Asks the store to let the player rate the game.</summary>
public static class NativeReviewRequest
{
    /// <summary>The store decides whether the player sees anything, and does not report it.</summary>
    public static void RequestReview() => StoreReview.Request();
}
