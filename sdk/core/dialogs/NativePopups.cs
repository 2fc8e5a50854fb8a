using Engine;
using Kestrune.NativePopup;

namespace KestRune;

/// <summary>Asks the player something in a dialog of the system, above every screen of the game.</summary>
public static class NativePopups
{
    static readonly PerGame<INativePopup> nativePopups = new(NativePopupFactory.Create);

    /// <summary>With one button, so the answer is always true.</summary>
    public static Task<bool> ShowPopup(string title, string message, string yesButtonText, Action<bool>? callback = null) =>
        ShowPopup(title, message, yesButtonText, noButtonText: null, callback);

    public static async Task<bool> ShowPopup(string title, string message, string yesButtonText, string? noButtonText, Action<bool>? callback = null)
    {
        var answer = await nativePopups.Value.ShowPopup(title, message, yesButtonText, noButtonText);
        callback?.Invoke(answer);
        return answer;
    }
}
