using Engine;

namespace KestRune.UI;

public partial class NavigationScreen
{
    readonly HashSet<string> inputDisableKeys = [];
    TouchReceiver? graphicRaycaster;

    /// <summary>Whether disabled input also blocks touches, not only the back key.</summary>
    public bool DisableInputUponAnimations = true;

    public bool HandleAndroidBackButton;

    /// <summary>Shown over everything while input is disabled.</summary>
    public SceneObject? UIBlocker;

    public bool InputEnabled => inputDisableKeys.Count == 0;

    public virtual void DisableInput(string key = "default")
    {
        inputDisableKeys.Add(key);
        if (inputDisableKeys.Count == 1) LetTouchesIn(false);
    }

    public virtual void EnableInput(string key = "default")
    {
        inputDisableKeys.Remove(key);
        if (inputDisableKeys.Count == 0) LetTouchesIn(true);
    }

    /// <summary>The back key: only the top screen gets it.</summary>
    public new virtual void OnAndroidBackPressed()
    {
        if (InputEnabled && navigationStack.Count > 0) navigationStack[^1].OnAndroidBackPressed();
    }

    void LetTouchesIn(bool allowed)
    {
        if (!DisableInputUponAnimations) return;
        if (graphicRaycaster.Exists()) graphicRaycaster.Enabled = allowed;
        if (UIBlocker.Exists()) UIBlocker.Active = !allowed;
    }
}
