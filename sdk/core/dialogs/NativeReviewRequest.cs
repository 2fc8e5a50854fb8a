using Platform;

namespace KestRune;

/// <summary>Asks the store to let the player rate the game.</summary>
public static class NativeReviewRequest
{
    /// <summary>Whether the player sees anything is up to the store, which does not report it.</summary>
    public static void RequestReview() => StoreReview.Request();
}
