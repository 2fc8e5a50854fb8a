using Engine;

namespace Kestrune.NativePopup;

/// <summary>Receives the answers to system dialogs. They do not name their dialog, so each goes to the one shown last.</summary>
public sealed class NativePopupAndroidCallback : Component
{
    readonly Stack<Completion<bool>> popupHandlers = new();

    public Task<bool> ExpectAnswer()
    {
        var answer = new Completion<bool>();
        popupHandlers.Push(answer);
        return answer.Task;
    }

    public void OnOkAction() => ProvidePopupResult(true);

    public void OnCancelAction() => ProvidePopupResult(false);

    void ProvidePopupResult(bool result)
    {
        if (popupHandlers.TryPop(out var latest)) latest.Complete(result);
    }
}
