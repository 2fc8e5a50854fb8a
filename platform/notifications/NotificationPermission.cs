/*
 * Keeps the player's answer as a stored setting and asks through SystemDialogs while there is
 * none. Request opens the question, and its callback stores the answer and ends the pending state
 * that Status reports until then.
 */
using Engine;

namespace Platform;

/// <summary>Whether the player lets the game send notifications.</summary>
public static class NotificationPermission
{
    public static readonly Answer<bool> GivenBeforehand =
        new("notifications_allowed", "notifications show before the player was asked; they do not", () => false);

    const string Setting = "Platform.NotificationsAllowed";

    static readonly PerGame<bool> asking = new(false);

    public static bool IsGiven
    {
        // GivenBeforehand counts only while no answer is stored.
        get => Game.Settings.GetInt(Setting, GivenBeforehand.Value ? 1 : 0) == 1;
        set => Game.Settings.SetInt(Setting, value ? 1 : 0);
    }

    /// <summary>
    /// The order matters: a stored setting that does not allow means denied, and only a missing one
    /// means that the player can still be asked.
    /// </summary>
    public static PostPermission Status =>
        asking.Value ? PostPermission.RequestPending
        : IsGiven ? PostPermission.Allowed
        : Game.Settings.Has(Setting) ? PostPermission.Denied
        : PostPermission.NotRequested;

    static RunningGame Game => RunningGame.Current;

    /// <summary>Asks a player who has not answered yet; <see cref="Status"/> tells when the answer is there.</summary>
    public static void Request()
    {
        if (Status != PostPermission.NotRequested) return;
        var question = new SystemDialog(Text("title"), Text("body"), Text("yes"), Text("no"));
        SystemDialogs.Show(question with { Answered = static yes => (IsGiven, asking.Value) = (yes, false) });
        // Show merely posts a preset answer, so the callback that clears this flag comes later.
        asking.Value = true;

        static string Text(string part) => Game.Translations.Get($"Native/NotificationPermission_{part}");
    }
}
