using Platform;

namespace KestRune;

public static class NativeReviewRequest
{
    /// <summary>Whether the player sees anything is up to the store, which does not report it.</summary>
    public static void RequestReview() => StoreReview.Request();
}
