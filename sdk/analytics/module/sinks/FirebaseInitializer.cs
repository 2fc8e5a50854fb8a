using Engine;
using KestRune.Analytics;

namespace Kestrune.Analytics;

/// <summary>Tells the module when Firebase can be used. The core's tracker is the one that starts it.</summary>
public static class FirebaseInitializer
{
    static readonly PerGame<bool> isFirebaseAvailable = new(false);

    public static bool IsFirebaseAvailable
    {
        get => isFirebaseAvailable.Value;
        set => isFirebaseAvailable.Value = value;
    }

    public static async Task<bool> Init() => IsFirebaseAvailable = await FirebaseAnalyticsTracker.Started;
}
