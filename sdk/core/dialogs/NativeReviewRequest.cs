using Platform;

namespace KestRune;

public static class NativeReviewRequest
{
    /// <summary>Whether the player sees anything is up to the store, and nobody tells.</summary>
    public static void RequestReview() => StoreReview.Request();
}
