/*
 * Keeps the switch in the game's settings and saves them at each change.
 */
using Engine;

namespace KestRune.HapticFeedback;

/// <summary>The stored switch for all haptics.</summary>
public static class FeedbackUtils
{
    public const string HapticFeedbackEnabledPrefsKey = "KRN_HapticFeedback_HapticFeedbackEnabled";

    public static bool HapticFeedbackEnabled
    {
        // With nothing stored the default of 1 applies, so haptics are on until they are turned
        // off.
        get => RunningGame.Current.Settings.GetInt(HapticFeedbackEnabledPrefsKey, 1) > 0;
        set
        {
            StoredSettingsEx.SetBool(HapticFeedbackEnabledPrefsKey, value);
            RunningGame.Current.Settings.Save();
        }
    }
}
