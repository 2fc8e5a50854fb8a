using Engine;

namespace Platform;

/// <summary>Stands in for rating the game in the store that it came from.</summary>
public static class StoreReview
{
    public static void Request() => RunningGame.Current.Journal.Info("Review requested.");
}
