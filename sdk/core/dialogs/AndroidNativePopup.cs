using Engine;
using Platform;

namespace Kestrune.NativePopup;

/// <summary>Shows a dialog of the system, and waits for the message with its answer.</summary>
public sealed class AndroidNativePopup : INativePopup
{
    static readonly PerGame<NativePopupAndroidCallback?> androidCallbackBehaviour = new(() => null);

    public AndroidNativePopup()
    {
        if (androidCallbackBehaviour.Value.Exists()) return;
        var receiver = androidCallbackBehaviour.Value = new NativePopupAndroidCallback();
        RunningGame.Current.Scenes.First.Add(new SceneObject("NativePopupAndroidCallback", receiver));
    }

    public Task<bool> ShowPopup(string title, string message, string yesButtonText, string? noButtonText)
    {
        // A dialog that could not be shown must not wait for an answer: it would take the one meant for the dialog below.
        SystemDialogs.Show(title, message, yesButtonText, noButtonText);
        return androidCallbackBehaviour.Value!.ExpectAnswer();
    }
}
