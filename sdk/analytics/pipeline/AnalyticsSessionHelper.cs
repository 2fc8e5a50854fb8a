/*
 * Reads the session number from the game's settings; both session lengths are fixed at zero.
 */
using Engine;

namespace KestRune.Analytics;

/// <summary>Knows the player's sessions. None is counted yet.</summary>
public sealed class AnalyticsSessionHelper
{
    const string SessionNumberPrefsKey = "KRN_SessionNumber";

    public static int SessionNumber => RunningGame.Current.Settings.GetInt(SessionNumberPrefsKey);

    /// <summary>
    /// Zero with or without background time.
    /// </summary>
    public float GetSessionLength(bool includeBackgroundTime) => 0;

    public float GetLifetimeSessionLength(bool includeBackgroundTime) => 0;
}
