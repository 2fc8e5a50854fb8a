/*
 * Answers from the "popups" entry of the remote configuration, which is fetched anew on each call,
 * so a missing entry simply means an empty order and no popup due.
 */
using KestRune;
using Kestrune.Logging;

namespace Kestrune.Popups;

/// <summary>Reads from the remote configuration which popups are due.</summary>
public static class PopupsTriggerConfigHelper
{
    public static PopupTriggerConfig? GetConfig() => SDK.RemoteConfig.GetObject<PopupTriggerConfig>("popups");

    public static List<string> PopupOrder() => [.. GetConfig()?.Order?.OfType<string>() ?? []];

    public static bool CanShowPopup(string popupName, TriggerCondition condition)
    {
        // One condition must hold both counts: with app starts [1, 3] and game starts [0], the
        // counts 3 and 0 pass, but 2 and 0 do not. A list left out of the configuration stays
        // empty and so matches nothing.
        if (GetConfig()?.PopupTriggers?.GetValueOrDefault(popupName)?.Conditions is not { } conditions) return false;
        foreach (var allowed in conditions)
        {
            if (allowed == null) continue;
            var (appStarts, gameStarts) = (string.Join(", ", allowed.AppStart), string.Join(", ", allowed.GameStart));
            Log.Info($"[RORIDU][Popups] > AppStart: {condition.AppStart} in [{appStarts}], GameStart: {condition.GameStart} in [{gameStarts}]");
            if (allowed.AppStart.Contains(condition.AppStart) && allowed.GameStart.Contains(condition.GameStart)) return true;
        }

        return false;
    }

    /// <summary>The counts at the moment of a test.</summary>
    public readonly record struct TriggerCondition(int AppStart, int GameStart)
    {
        public override string ToString() => $"AppStart: {AppStart}, GameStart: {GameStart}";
    }
}
