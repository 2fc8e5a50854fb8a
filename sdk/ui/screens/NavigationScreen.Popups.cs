/*
 * Puts a yes or no question to the player in one of two ways. As a screen, the question goes on
 * the stack and the answer is that screen's CloseTask. As a native dialog it leaves the stack
 * alone, so the texts, the shown event and the button actions are handled here.
 */
using KestRune.TechArt;
using Kestrune.NativePopup;

namespace KestRune.UI;

public partial class NavigationScreen
{
    INativePopup? nativePopup;

    /// <summary>Asks with the system's own dialogs instead of screens.</summary>
    public bool UseNativePopups;

    public virtual Task<bool> ShowPopup<TScreen>(SimplePopupIntent popupIntent, bool forceNativePopup = false)
        where TScreen : UIScreen<SimplePopupIntent>
    {
        if (UseNativePopups || forceNativePopup) return ShowNativePopup(popupIntent);
        return Push<TScreen, SimplePopupIntent>(popupIntent).CloseTask;
    }

    async Task<bool> ShowNativePopup(SimplePopupIntent intent)
    {
        nativePopup ??= NativePopupFactory.Create();
        LogScreenShown(intent.ScreenShownEvent);
        var title = LocalizationUtils.GetLocalizedText(intent.TitleKey, intent.Title);
        var message = LocalizationUtils.GetLocalizedText(intent.MessageKey, intent.Message);
        var yes = LocalizationUtils.GetLocalizedText(intent.YesButtonTextKey, intent.YesButtonText);
        var no = intent.HasNoButton ? LocalizationUtils.GetLocalizedText(intent.NoButtonTextKey, intent.NoButtonText) : null;

        var accepted = await nativePopup.ShowPopup(title, message ?? "", yes, no);
        // Without a No button, the Yes action runs whatever the dialog returns; with one, a false
        // result runs the No action.
        var chosen = accepted || !intent.HasNoButton ? intent.YesButtonAction : intent.NoButtonAction;
        chosen?.SafeInvoke();
        return accepted;
    }
}
